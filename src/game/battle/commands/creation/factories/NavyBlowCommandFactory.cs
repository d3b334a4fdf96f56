namespace MapRoom.Commands;

/// <summary>Ships shell the coast next to them.</summary>
public sealed class NavyBlowCommandFactory(IPlayer userPlayer, IBattle battle) : BlowCommandFactory(userPlayer, battle)
{
    protected override bool canAttackWaterProvinces => false;

    protected override bool TroopsBranchSupported(TroopsBranch branch) => branch == TroopsBranch.Navy;

    protected override bool DestinationProvinceReachableFrom(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch) =>
        HasGunsAt(sourceProvinceId) && battle.GetLink(sourceProvinceId, destinationProvinceId) != null;

    protected override List<IPlayerArmyTroopsUnit> SelectUnitsWhichCanReachDestination(
        List<IPlayerArmyTroopsUnit> units, int sourceProvinceId, int destinationProvinceId) =>
        units.FindAll(unit => unit.CanStrikeLand());

    protected override IReadOnlyList<int>? SelectPossibleDestinationProvincesForTroopsAt(int provinceId, TroopsBranch branch) =>
        !HasGunsAt(provinceId)
            ? null
            : [.. battle.GetProvinceNeighbours(provinceId).Select(neighbour => neighbour.provinceId).Where(IsTarget)];

    private bool HasGunsAt(int provinceId) => GetIdleUnits(provinceId, TroopsBranch.Navy).Exists(unit => unit.CanStrikeLand());

    private bool IsTarget(int provinceId) => IsAttackable(provinceId)
        && battle.GetUnitsTotalAt(provinceId, TroopsBranch.Land) + battle.GetUnitsTotalAt(provinceId, TroopsBranch.Air) > 0;
}
