namespace MapRoom.Economy;

/// <summary>Lets the user choose where a purchase goes.</summary>
public interface IReinforcementsDestinationSelector
{
    bool HasProvinceFor(ReinforcementsType reinforcementsType, TroopsUnitType unitType, int unitsTotal);

    void SelectProvinceFor(
        ReinforcementsType reinforcementsType, TroopsUnitType unitType, int unitsTotal, ProvinceSelectedDelegate callback);

    /// <summary>Marks the province as chosen for a moment, then calls back.</summary>
    void Confirm(int selectedProvinceId, EndSelectionDelegate callback);
}
