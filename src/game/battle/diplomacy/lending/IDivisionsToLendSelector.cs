namespace MapRoom.Diplomacy;

public delegate void DivisionsToLendChosen(
    int selectedProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> chosenDivisions, int lendingDuration);

public delegate void ChooseDivisionsToLendCancelled();

/// <summary>Asks the user for a province, for units of it and for the turns. Exactly one of the callbacks is called.</summary>
public interface IDivisionsToLendSelector
{
    void SelectFrom(IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> availableProvinces, int totalEmptySlots,
        DivisionsToLendChosen chosenCallback, ChooseDivisionsToLendCancelled cancelledCallback);
}
