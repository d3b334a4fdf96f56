/*
 * Creates artillery strikes on land targets within range, and lists as destinations only
 * attackable provinces that hold troops.
 */
namespace MapRoom.Commands;

public sealed class ArtilleryBlowCommandFactory(IPlayer userPlayer, IBattle battle) : RangeBlowCommandFactory(userPlayer, battle)
{
    protected override bool canAttackWaterProvinces => false;

    protected override bool TroopsBranchSupported(TroopsBranch branch) => branch == TroopsBranch.Land;

    protected override IReadOnlyList<int>? SelectPossibleDestinationProvincesForTroopsAt(int provinceId, TroopsBranch branch)
    {
        // The longest range among all idle land units sets the reach. Without such units the
        // answer is null, as Max would throw on an empty list.
        var units = GetIdleUnits(provinceId, branch);
        return units.Count == 0
            ? null
            : [.. battle.GetProvincesWithinRange(provinceId, units.Max(unit => unit.range))
                .Where(id => IsAttackable(id) && battle.HasTroopsAt(id))];
    }
}
