using MapRoom.Commands;

namespace MapRoom.Diplomacy;

public sealed class DivisionsToLendSelector(
    IProvinceSelector provinceSelector, ITroopsSelector troopsSelector, IDiplomacyAmountChooser durationChooser)
    : BaseObject, IDivisionsToLendSelector
{
    public void SelectFrom(IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> availableProvinces, int totalEmptySlots,
        DivisionsToLendChosen chosenCallback, ChooseDivisionsToLendCancelled cancelledCallback) =>
        ShowProvinceSelection(new Choice(availableProvinces, totalEmptySlots, chosenCallback, cancelledCallback));

    private void ShowProvinceSelection(Choice choice) =>
        provinceSelector.ShowFor([.. choice.provinces.Keys], provinceId => ProvinceSelected(choice, provinceId));

    private void ProvinceSelected(Choice choice, int provinceId)
    {
        if (provinceId == IProvinceSelector.NoProvince)
            choice.cancelled();
        else
            ShowUnitsSelection(choice, provinceId);
    }

    private void ShowUnitsSelection(Choice choice, int provinceId)
    {
        var available = choice.provinces[provinceId];
        var mostUnits = Math.Min(available.Count, choice.emptySlots);
        troopsSelector.Show(BattleCommandType.Lend, available, mostUnits, (_, units) => UnitsSelected(choice, provinceId, units));
    }

    private void UnitsSelected(Choice choice, int provinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        if (units.Count == 0)
            ShowProvinceSelection(choice);
        else
            durationChooser.ShowFor(
                DiplomacyAction.OfferDivisions, turns => choice.chosen(provinceId, units, turns), otherwise: choice.cancelled.Invoke);
    }

    private sealed record Choice(
        IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> provinces,
        int emptySlots,
        DivisionsToLendChosen chosen,
        ChooseDivisionsToLendCancelled cancelled);
}
