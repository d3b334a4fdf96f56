using MapRoom.Missions;

namespace MapRoom.Hud;

/// <summary>A snapshot.</summary>
public sealed class BattleTaskInfo(IEndGameTracker endGameTracker, Sprite[] tasksIcons) : BaseObject, IBattleTaskInfo
{
    public Sprite? taskIcon { get; } = tasksIcons.FindSprite($"task-{endGameTracker.victoryGoalCounterType.ToLowerInvariant()}");
    public string taskCounter { get; } = endGameTracker.victoryGoalCounterValue.ToText();
    public string captionId { get; } = $"battle/ID_BATTLE_HUD_{endGameTracker.victoryGoalCounterType.ToUpperInvariant()}";
    public string messageHintId => $"{captionId}_INFO";
}
