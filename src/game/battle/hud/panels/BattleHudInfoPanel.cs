using MapRoom.Missions;

namespace MapRoom.Hud;

public sealed class BattleHudInfoPanel(
    IBattle battle, IEndGameTracker endGameTracker, IBattleConfig battleConfig, IFullCountryInfoController countryInfo,
    IInterpreter interpreter)
    : BattleHudItemOwner<BattleHudInfoPanelItem>("prefab/ui/battle_hud_info_panel"), IBattleHudInfoPanel
{
    private BattleHudInfoPanelItem? _panelItem;
    private IAssetEntity<Sprite[]>? _tasksIcons;

    public event FlagClickedDelegate? OnFlagClicked;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleHud hud)
    {
        _tasksIcons = assetsContainer.LoadAssetAsync<Sprite[]>("graphics/atlas/battle_gui");
        yield return _tasksIcons;
        yield return base.LoadData(assetsContainer, hud);
    }

    public void UpdateBattleHud() => _panelItem?.UpdateBattleHud();

    public void UpdateUserReadiness() => _panelItem?.UpdateReadiness();

    public void UpdateUserResourcesAmount() => _panelItem?.UpdateUserResourcesAmount();

    public void UpdateVictoryGoalCounter() => _panelItem?.UpdateTaskInfo();

    public void ShowVictoryGoalCounter(string counterType, int value) => _panelItem?.ShowTaskInfo(counterType, value);

    protected override void Connect(BattleHudInfoPanelItem item)
    {
        _panelItem = item;
        item.FillWith(new BattleStateInfo(battle, battleConfig.task.startDate, interpreter),
            new BattleTaskInfo(endGameTracker, _tasksIcons?.obj ?? []));
        battle.OnCurrentPlayerChanged += item.UpdateFlag;
        item.OnFlagClicked += ShowUserCountryInfo;
    }

    private void ShowUserCountryInfo()
    {
        OnFlagClicked?.Invoke();
        countryInfo.Show(battle.userPlayer.country.id);
    }
}
