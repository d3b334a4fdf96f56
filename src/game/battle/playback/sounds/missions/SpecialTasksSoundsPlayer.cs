using MapRoom.Missions;

namespace MapRoom.Playback;

public sealed class SpecialTasksSoundsPlayer : BaseObject
{
    public SpecialTasksSoundsPlayer(ISoundsPlayer soundsPlayer, ISpecialTaskNotification specialTasks)
    {
        specialTasks.OnNewSpecialTaskShown += () => soundsPlayer.PlaySound("special_mission");
        specialTasks.OnSpecialTaskCompletedShown += () => soundsPlayer.PlaySound("special_mission_completed");
        specialTasks.OnSpecialTaskFailedShown += () => soundsPlayer.PlaySound("special_mission_completed");
    }
}
