namespace MapRoom.Commands;

/// <summary>Strikes as far as the units reach.</summary>
public abstract class RangeBlowCommandFactory(IPlayer userPlayer, IBattle battle) : BlowCommandFactory(userPlayer, battle)
{
    protected override bool DestinationProvinceReachableFrom(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch) =>
        SelectUnitsWhichCanReachDestination(GetIdleUnits(sourceProvinceId, branch), sourceProvinceId, destinationProvinceId).Count > 0;

    protected override List<IPlayerArmyTroopsUnit> SelectUnitsWhichCanReachDestination(
        List<IPlayerArmyTroopsUnit> units, int sourceProvinceId, int destinationProvinceId) =>
        units.SelectInRange(battle.GetWorldDistanceBetween(sourceProvinceId, destinationProvinceId));
}
