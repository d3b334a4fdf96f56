/*
 * Lets aircraft move to another province by distance and not by neighbourhood. The check before
 * the command and the choice of units measure the same distance, so a move that passes the check
 * has at least one unit to carry it out, as long as nothing changes between them.
 */
namespace MapRoom.Commands;

/// <summary>Aircraft change their base as far as they can fly.</summary>
public sealed class AirTroopsRelocateCommandFactory(IPlayer userPlayer, IBattle battle) : RelocateTroopsCommandFactory(userPlayer, battle)
{
    protected override bool TroopsBranchSupported(TroopsBranch branch) => branch == TroopsBranch.Air;

    /// <summary>
    /// Water and the source itself are refused, and one idle aircraft with enough range is enough.
    /// </summary>
    protected override bool DestinationProvinceReachableFrom(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch) =>
        sourceProvinceId != destinationProvinceId
        && !battle.IsWaterProvince(destinationProvinceId)
        && GetIdleUnits(sourceProvinceId, branch)
        .SelectInRange(battle.GetWorldDistanceBetween(sourceProvinceId, destinationProvinceId)).Count > 0;

    protected override List<IPlayerArmyTroopsUnit> SelectUnitsWhichCanReachDestination(
        List<IPlayerArmyTroopsUnit> units, int sourceProvinceId, int destinationProvinceId) =>
        units.SelectInRange(battle.GetWorldDistanceBetween(sourceProvinceId, destinationProvinceId));

    /// <summary>
    /// No provinces are listed, since the reach of aircraft is shown as the circles from the method
    /// below.
    /// </summary>
    protected override IReadOnlyList<int>? SelectPossibleDestinationProvincesForTroopsAt(int provinceId, TroopsBranch branch) => null;

    protected override IReadOnlyList<float>? SelectPossibleDestinationRangesForTroopsAt(int provinceId, TroopsBranch branch) =>
        GetIdleUnits(provinceId, branch).GetDistinctRanges();
}
