namespace MapRoom.Hud;

public sealed class BattleHudInfoPanel(IBattle battle, IEndGameTracker endGameTracker)
    : AsyncDataInitializer<IAssetsContainer, IBattleHud, IBattleConfig>, IBattleHudInfoPanel, IDisposable
{
    private BattleHudInfoPanelItem? _panelItem;
    private IAssetEntity<Template>? _template;
    private IAssetEntity<Sprite[]>? _tasksIcons;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud, IBattleConfig battleConfig)
    {
        _template = assetsContainer.LoadAssetAsync<Template>("prefab/ui/battle_hud_info_panel");
        yield return _template;
        _tasksIcons = assetsContainer.LoadAssetAsync<Sprite[]>("graphics/atlas/battle_gui");
        yield return _tasksIcons;
        hud.AddItem(_template.obj!, item => Connect(item, battleConfig.task.startDate));
    }

    public void UpdateBattleHud() => _panelItem?.UpdateBattleHud();

    public void UpdateUserReadiness() => _panelItem?.UpdateReadiness();

    public void UpdateUserResourcesAmount() => _panelItem?.UpdateUserResourcesAmount();

    public void UpdateVictoryGoalCounter() => _panelItem?.UpdateTaskInfo();

    public void Dispose()
    {
        _template?.Release();
        _tasksIcons?.Release();
    }

    private void Connect(BattleHudItem added, DateTime startDate)
    {
        if (added is not BattleHudInfoPanelItem item)
            return;
        _panelItem = item;
        item.FillWith(new BattleStateInfo(battle, startDate), new BattleTaskInfo(endGameTracker, _tasksIcons?.obj ?? []));
        battle.OnCurrentPlayerChanged += item.UpdateFlag;
    }
}
