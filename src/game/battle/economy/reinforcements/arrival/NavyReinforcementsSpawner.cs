namespace MapRoom.Economy;

public sealed class NavyReinforcementsSpawner(IBattle battle, INavyReinforcementsLocationsProvider locations)
    : PendingReinforcementsSpawner(battle)
{
    public override bool Support(TroopsBranch troopsBranch) => troopsBranch == TroopsBranch.Navy;

    protected override IReadOnlyList<int> GetAvailableProvincesFor(int countryId, TroopsUnitType unitType) =>
        locations.GetAvailableReinforcementsDestinationProvincesFor(countryId);
}
