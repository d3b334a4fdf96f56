using MapRoom.Missions;

namespace MapRoom.Playback;

public sealed class BattleGoalsSoundsPlayer : BaseObject
{
    public BattleGoalsSoundsPlayer(ISoundsPlayer soundsPlayer, IBattleGoals goals, IEndGameTracker endGameTracker)
    {
        goals.OnOpenWidgetSoundPlay += () => soundsPlayer.PlaySound("statictic_window_open");
        endGameTracker.OnVictorySubtaskCompleted += () => soundsPlayer.PlaySound("complete_task");
    }
}
