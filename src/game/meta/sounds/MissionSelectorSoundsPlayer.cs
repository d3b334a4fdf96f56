namespace MapRoom.Meta;

public sealed class MissionSelectorSoundsPlayer : BaseObject
{
    public MissionSelectorSoundsPlayer(ISoundsPlayer soundsPlayer, IMissionSelector selector)
    {
        selector.OnCountryClick += () => soundsPlayer.PlaySound("country_selection_click");
        selector.OnTaskClick += () => soundsPlayer.PlaySound("task_selection_click");
        selector.OnStartMissionClick += () => soundsPlayer.PlaySound("play_task_click");
    }
}
