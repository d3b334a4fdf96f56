namespace MapRoom.Hud;

/// <summary>Opens the windows about how the battle stands.</summary>
public sealed class BattleProgressActionsGroup(IBattleGoals goals)
    : AsyncDataInitializer<IAssetsContainer, IBattleHud>, IBattleProgressActionsGroup, IDisposable
{
    private const int GoalsButton = 2;

    private IAssetEntity<Template>? _template;

    public event HudButtonClickedDelegate? OnHudButtonClicked;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud)
    {
        _template = assetsContainer.LoadAssetAsync<Template>("prefab/ui/battle_mission_buttons_toggle_group");
        yield return _template;
        hud.AddItem(_template.obj!, Connect);
    }

    public void Dispose() => _template?.Release();

    private void Connect(BattleHudItem added)
    {
        if (added is HudButtonsToggleGroup group)
            group.OnClicked += HandleClicks;
    }

    private void HandleClicks(int buttonIndex)
    {
        OnHudButtonClicked?.Invoke();
        if (buttonIndex == GoalsButton)
            goals.Show();
    }
}
