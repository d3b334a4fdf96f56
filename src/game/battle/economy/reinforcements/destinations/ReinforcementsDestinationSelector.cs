namespace MapRoom.Economy;

public sealed class ReinforcementsDestinationSelector(
    IPlayer userPlayer, IReadOnlyList<IReinforcementsDestinationsSource> sources, IReinforcementsDestinationSelectorView view)
    : BaseObject, IReinforcementsDestinationSelector
{
    public bool HasProvinceFor(ReinforcementsType reinforcementsType, TroopsUnitType unitType, int unitsTotal) =>
        FindSource(reinforcementsType)?.HasProvinceFor(userPlayer, unitType, unitsTotal) ?? false;

    public void SelectProvinceFor(
        ReinforcementsType reinforcementsType, TroopsUnitType unitType, int unitsTotal, ProvinceSelectedDelegate callback)
    {
        if (FindSource(reinforcementsType)?.GetAllDestinationsFor(userPlayer, unitType, unitsTotal) is { Count: > 0 } provinces)
            view.ShowFor(provinces, callback);
        else
            callback(IProvinceSelector.NoProvince);
    }

    public void Confirm(int selectedProvinceId, EndSelectionDelegate callback) => view.ConfirmSelection(selectedProvinceId, callback);

    private IReinforcementsDestinationsSource? FindSource(ReinforcementsType type) =>
        sources.FirstOrDefault(source => source.supportedReinforcementsTypes.Contains(type));
}
