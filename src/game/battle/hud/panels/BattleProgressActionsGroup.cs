using MapRoom.Diplomacy;
using MapRoom.Missions;

namespace MapRoom.Hud;

/// <summary>Opens the windows about how the battle stands.</summary>
public sealed class BattleProgressActionsGroup(IBattleGoals goals, IDiplomacyController diplomacy, IBattleStatistics statistics)
    : BattleHudItemOwner<HudButtonsToggleGroup>("prefab/ui/battle_mission_buttons_toggle_group"), IBattleProgressActionsGroup
{
    public event HudButtonClickedDelegate? OnHudButtonClicked;

    protected override void Connect(HudButtonsToggleGroup item)
    {
        item.OnClicked += HandleClicks;
        goals.OnSpecialTaskAdded += item.ShowNotificationMarker;
        goals.OnSpecialTaskRemoved += item.HideNotificationMarker;
        goals.OnOpenWidgetSoundPlay += item.HideNotificationMarker; // what the player has read needs no mark
        if (goals.hasActiveSpecialTask)
            item.ShowNotificationMarker();
    }

    private void HandleClicks(int buttonIndex)
    {
        OnHudButtonClicked?.Invoke();
        if (buttonIndex == HudButtonsToggleGroup.DiplomacyButton)
            diplomacy.Show();
        else if (buttonIndex == HudButtonsToggleGroup.StatisticsButton)
            statistics.Show();
        else if (buttonIndex == HudButtonsToggleGroup.GoalsButton)
            goals.Show();
    }
}
