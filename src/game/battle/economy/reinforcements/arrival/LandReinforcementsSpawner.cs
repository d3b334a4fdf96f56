namespace MapRoom.Economy;

public sealed class LandReinforcementsSpawner(IBattle battle, ILandReinforcementsLocationsProvider locations)
    : PendingReinforcementsSpawner(battle)
{
    public override bool Support(TroopsBranch troopsBranch) => troopsBranch is TroopsBranch.Land or TroopsBranch.Air;

    protected override IReadOnlyList<int> GetAvailableProvincesFor(int countryId, TroopsUnitType unitType) =>
        locations.GetAvailableStrategicalProvincesFor(countryId, unitType);
}
