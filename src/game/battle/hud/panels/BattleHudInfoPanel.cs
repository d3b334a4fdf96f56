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

    public HudCounterMovieClipFinished TakeSnapshot()
    {
        var state = new BattleStateInfo(battle, battleConfig.task.startDate, interpreter);
        var task = new BattleTaskInfo(endGameTracker, _tasksIcons?.obj ?? []);
        return () => _panelItem?.UpdateBattleHud(state, task);
    }

    protected override void Connect(BattleHudInfoPanelItem item)
    {
        _panelItem = item;
        item.BringToBack();
        endGameTracker.UpdateVictoryCounter();
        TakeSnapshot()();
        battle.OnCurrentPlayerChanged += UpdateFlag;
        UpdateFlag();
        item.OnFlagClicked += ShowUserCountryInfo;
    }

    private void UpdateFlag() => _panelItem?.UpdateFlag(battle.currentPlayer.country);

    private void ShowUserCountryInfo()
    {
        OnFlagClicked?.Invoke();
        countryInfo.Show(battle.userPlayer.country.id);
    }
}
