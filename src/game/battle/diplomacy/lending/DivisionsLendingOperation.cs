namespace MapRoom.Diplomacy;

public sealed class DivisionsLendingOperation(
    IDivisionsToLendSelector selector, ILendedDivisionsDistributor distributor, ILendedDivisionsController leases, IPlayer userPlayer)
    : BaseObject, IDivisionsLendingOperation
{
    public void Perform(IPlayer allyPlayer, IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> availableProvinces,
        int totalEmptySlots, LendingOperationPerformed performedCallback)
    {
        selector.SelectFrom(availableProvinces, totalEmptySlots, ProcessDivisionsLending, () => performedCallback(success: false));

        void ProcessDivisionsLending(int selectedProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> chosenDivisions, int lendingDuration)
        {
            distributor.PlaceLendedDivisions(allyPlayer, userPlayer, selectedProvinceId, chosenDivisions, lendingDuration);
            performedCallback(success: true);
        }
    }

    public IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> GetAvailableDivisionsToLend(int allyCountryId) =>
        distributor.GetAvailableDivisionsToLend(userPlayer.country.id, allyCountryId).WithoutBorrowed(leases);

    public int GetEmptySlots(int allyCountryId) => distributor.GetEmptySlots(allyCountryId);
}
