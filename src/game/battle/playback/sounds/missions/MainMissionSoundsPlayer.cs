using MapRoom.Missions;

namespace MapRoom.Playback;

public sealed class MainMissionSoundsPlayer : BaseObject
{
    public MainMissionSoundsPlayer(ISoundsPlayer soundsPlayer, IVictoryController victory, IDefeatController defeat)
    {
        victory.OnShown += () => soundsPlayer.PlaySound("main_mission_completed");
        defeat.OnShown += () => soundsPlayer.PlaySound("main_mission_failed");
    }
}
