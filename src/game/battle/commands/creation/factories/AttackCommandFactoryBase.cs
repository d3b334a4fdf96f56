/*
 * Holds the rules that attacks and their supports have in common: ground troops or ships, an
 * attackable target, and a crossing from the source. Subclasses decide through CanJoinFight
 * whether there is still a place in the fight. The list of destinations uses the same check as the
 * creation of a command.
 */
namespace MapRoom.Commands;

/// <summary>Attacks and their supports ask almost the same. Artillery can do neither.</summary>
public abstract class AttackCommandFactoryBase(BattleCommandType battleCommandType, IPlayer userPlayer, IBattle battle)
    : TroopsAttackCommandFactory(userPlayer, battle)
{
    public override BattleCommandType commandType => battleCommandType;

    protected override bool TroopsBranchSupported(TroopsBranch branch) => branch is TroopsBranch.Land or TroopsBranch.Navy;

    /// <summary>
    /// One idle unit other than artillery is enough. SelectUnitsWhichCanReachDestination leaves out
    /// artillery in the same way, so both must change together.
    /// </summary>
    protected override bool CanCreateMoveBetween(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal) =>
        IsAttackable(destinationProvinceId)
        && GetIdleUnits(sourceProvinceId, branch).Exists(unit => !unit.IsArtillery())
        && CanJoinFight(destinationProvinceId, unitsWaitingMoveToDestinationTotal)
        && battle.CanCross(sourceProvinceId, destinationProvinceId, branch);

    protected abstract bool CanJoinFight(int destinationProvinceId, int unitsWaitingMoveToDestinationTotal);

    protected override List<IPlayerArmyTroopsUnit> SelectUnitsWhichCanReachDestination(
        List<IPlayerArmyTroopsUnit> units, int sourceProvinceId, int destinationProvinceId) =>
        units.FindAll(unit => !unit.IsArtillery());

    /// <summary>
    /// Neighbours are checked as if no units were waiting to move there. A province can therefore
    /// be listed and still be refused by CanCreateCommand when units are already waiting.
    /// </summary>
    protected override IReadOnlyList<int>? SelectPossibleDestinationProvincesForTroopsAt(int provinceId, TroopsBranch branch) =>
        [.. battle.GetProvinceNeighbours(provinceId)
            .Select(neighbour => neighbour.provinceId)
            .Where(neighbourId => CanCreateMoveBetween(provinceId, neighbourId, branch, unitsWaitingMoveToDestinationTotal: 0))];
}
