using MapRoom.Missions;

namespace MapRoom.Hud;

/// <summary>Opens the windows about how the battle stands.</summary>
public sealed class BattleProgressActionsGroup(IBattleGoals goals)
    : BattleHudItemOwner<HudButtonsToggleGroup>("prefab/ui/battle_mission_buttons_toggle_group"), IBattleProgressActionsGroup
{
    private const int GoalsButton = 2;

    public event HudButtonClickedDelegate? OnHudButtonClicked;

    protected override void Connect(HudButtonsToggleGroup item) => item.OnClicked += HandleClicks;

    private void HandleClicks(int buttonIndex)
    {
        OnHudButtonClicked?.Invoke();
        if (buttonIndex == GoalsButton)
            goals.Show();
    }
}
