using MapRoom.Diplomacy;

namespace MapRoom.Commands;

public sealed class TroopsSelector : BaseObject, ITroopsSelector, IDisposable
{
    private readonly ILendedDivisionsController _lendedDivisionsController;
    private readonly LazyWindow<ITroopsSelectorView> _window;
    private TroopsSelectionResultDelegate? _troopsSelectedCallback;
    private IReadOnlyList<IPlayerArmyTroopsUnit> _playerUnits = [];

    public TroopsSelector(IGuiWidgetLoader guiWidgetLoader, ILendedDivisionsController lendedDivisionsController)
    {
        _lendedDivisionsController = lendedDivisionsController;
        _window = new(guiWidgetLoader, "prefab/ui/widget/troops_selector", view => view.OnTroopsSelected += TroopsSelected);
    }

    public void Show(
        BattleCommandType commandType,
        IReadOnlyList<IPlayerArmyTroopsUnit> availableUnits,
        int freeDestinationPlaces,
        TroopsSelectionResultDelegate selectedCallback) => _window.Use(view =>
    {
        _playerUnits = availableUnits;
        _troopsSelectedCallback = selectedCallback;
        view.FillWith(commandType, DescribeUnits(commandType), freeDestinationPlaces);
        view.Show();
    }, otherwise: () => selectedCallback(selected: false, []));

    public void Dispose() => _window.Dispose();

    private IReadOnlyList<IBattleCommandTroopsInfo> DescribeUnits(BattleCommandType commandType) =>
        [.. _playerUnits
            .Where(unit => commandType != BattleCommandType.Blow || unit.troopsBranch != TroopsBranch.Navy || unit.CanStrikeLand())
            .Select(unit => new BattleCommandTroopsInfo(
                unit.type,
                unit.os,
                unit.osFraction,
                unit.id,
                unit.state == TroopsUnitState.WaitingForMove || commandType == BattleCommandType.Lend,
                _lendedDivisionsController.IsLended(unit.id)))];

    private void TroopsSelected(IReadOnlyList<int>? selectedTroopsIds)
    {
        var callback = _troopsSelectedCallback;
        _troopsSelectedCallback = null;
        callback?.Invoke(selectedTroopsIds != null, [.. _playerUnits.Where(unit => selectedTroopsIds?.Contains(unit.id) == true)]);
    }
}
