namespace MapRoom.Economy;

public sealed class ReinforcementsDestinationSelector(
    IPlayer userPlayer, IReadOnlyList<IReinforcementsDestinationsSource> sources, IReinforcementsDestinationSelectorView view,
    ArrivalPlaces places)
    : BaseObject, IReinforcementsDestinationSelector
{
    public bool HasProvinceFor(ReinforcementsType reinforcementsType, TroopsUnitType unitType, int unitsTotal) =>
        FindSource(reinforcementsType)?.HasProvinceFor(userPlayer, unitType, unitsTotal) ?? false;

    public void SelectProvinceFor(
        ReinforcementsType reinforcementsType, TroopsUnitType unitType, int unitsTotal, ProvinceSelectedDelegate callback)
    {
        if (FindSource(reinforcementsType)?.GetAllDestinationsFor(userPlayer, unitType, unitsTotal) is not { Count: > 0 } provinces)
        {
            callback(IProvinceSelector.NoProvince);
            return;
        }
        var branch = TroopsBranches.Of(unitType);
        var full = provinces.Where(provinceId => places.CountFor(userPlayer, provinceId, branch) < unitsTotal).ToList();
        view.ShowFor(provinces, callback);
        view.ShowAsFull(full);
    }

    public void Confirm(int selectedProvinceId, EndSelectionDelegate callback) => view.ConfirmSelection(selectedProvinceId, callback);

    private IReinforcementsDestinationsSource? FindSource(ReinforcementsType type) =>
        sources.FirstOrDefault(source => source.supportedReinforcementsTypes.Contains(type));
}
