/*
 * Gives the factories of user commands a fixed frame, in which subclasses fill in the rules. The
 * public methods first ask whether the branch of troops is supported and only then call the
 * protected ones, so subclasses need not repeat that check there. CreateCommand makes no checks of
 * its own and relies on CanCreateCommand having said yes. It takes the idle units of the source,
 * drops those that cannot reach the goal, and keeps the strongest up to the desired number.
 */
namespace MapRoom.Commands;

/// <summary>What all kinds of the user's commands share: the checks in their order and the choice of the strongest units.</summary>
public abstract class BattleCommandFactoryBase(IPlayer userPlayer, IBattle battle) : BaseObject, IBattleCommandFactory
{
    public abstract BattleCommandType commandType { get; }

    protected IPlayer userPlayer { get; } = userPlayer;

    protected IBattle battle { get; } = battle;

    /// <summary>
    /// The source must belong to the user before the move is looked at, so CanCreateMoveBetween can
    /// count on a supported branch and an own province.
    /// </summary>
    public bool CanCreateCommand(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal) =>
        TroopsBranchSupported(branch)
        && userPlayer.IsOwnerOf(sourceProvinceId)
        && CanCreateMoveBetween(sourceProvinceId, destinationProvinceId, branch, unitsWaitingMoveToDestinationTotal);

    /// <summary>
    /// Call it only after CanCreateCommand has agreed. Otherwise the command may be built with an
    /// empty list of units.
    /// </summary>
    public IBattleCommand? CreateCommand(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal)
    {
        var desiredAmount = GetDesiredCommandParticipants(destinationProvinceId, branch, unitsWaitingMoveToDestinationTotal);
        var units = GetStrongestUnitsForMove(sourceProvinceId, destinationProvinceId, desiredAmount, branch);
        return new BattleCommand(commandType, battle, sourceProvinceId, destinationProvinceId, units);
    }

    /// <summary>
    /// An unsupported branch gives null, and so may a supported one for which the subclass has
    /// nothing to list. Callers must treat both as no destinations.
    /// </summary>
    public IReadOnlyList<int>? GetDestinationProvincesForTroopsAt(int provinceId, TroopsBranch branch) =>
        TroopsBranchSupported(branch) ? SelectPossibleDestinationProvincesForTroopsAt(provinceId, branch) : null;

    public IReadOnlyList<float>? GetDestinationRangesForTroopsAt(int provinceId, TroopsBranch branch) =>
        TroopsBranchSupported(branch) ? SelectPossibleDestinationRangesForTroopsAt(provinceId, branch) : null;

    public virtual IReadOnlyList<IProtectedArea>? GetEnemiesProtectedAreasForTroopsAt(int sourceProvinceId, TroopsBranch branch) =>
        TroopsBranchSupported(branch) ? SelectEnemyProtectedAreasForTroopsAt(sourceProvinceId, branch) : null;

    /// <summary>
    /// With no danger to tell of, the answer comes at once, before this call returns. Overrides may
    /// answer later, after a dialog.
    /// </summary>
    public virtual void WarnUserAboutDanger(int destinationProvinceId, CommandWarningClosedDelegate closedCallback) =>
        closedCallback(ignored: true);

    protected abstract bool TroopsBranchSupported(TroopsBranch branch);

    protected abstract bool CanCreateMoveBetween(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal);

    /// <summary>
    /// By default a command takes a full division, whatever is waiting. Subclasses that must leave
    /// room for others lower the number.
    /// </summary>
    protected virtual int GetDesiredCommandParticipants(
        int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal) =>
        PlayerArmy.MAX_UNITS_IN_DIVISION;

    /// <summary>
    /// By default every idle unit can make the move, and the given list itself is returned.
    /// </summary>
    protected virtual List<IPlayerArmyTroopsUnit> SelectUnitsWhichCanReachDestination(
        List<IPlayerArmyTroopsUnit> units, int sourceProvinceId, int destinationProvinceId) => units;

    protected virtual IReadOnlyList<int>? SelectPossibleDestinationProvincesForTroopsAt(int provinceId, TroopsBranch branch) => null;

    protected virtual IReadOnlyList<float>? SelectPossibleDestinationRangesForTroopsAt(int provinceId, TroopsBranch branch) => null;

    protected virtual IReadOnlyList<IProtectedArea>? SelectEnemyProtectedAreasForTroopsAt(int sourceProvinceId, TroopsBranch branch) =>
        null;

    /// <summary>
    /// A province without troops of the user gives an empty list, so callers need no check for
    /// null, but must check before they ask for a maximum.
    /// </summary>
    protected List<IPlayerArmyTroopsUnit> GetIdleUnits(int provinceId, TroopsBranch branch) =>
        userPlayer.army.GetTroopsAt(provinceId)?.GetIdleUnits(branch) ?? [];

    private List<IPlayerArmyTroopsUnit> GetStrongestUnitsForMove(
        int sourceProvinceId, int destinationProvinceId, int desiredAmount, TroopsBranch branch)
    {
        // Units that cannot arrive are dropped before the strongest are chosen, or they could take
        // the places of weaker units that can.
        var units = SelectUnitsWhichCanReachDestination(GetIdleUnits(sourceProvinceId, branch), sourceProvinceId, destinationProvinceId);
        // With strengths 5, 9 and 7 and a desired amount of 2, the units with 9 and 7 go. If the
        // amount covers all units, they keep their order and are not sorted; an amount of zero or
        // less gives an empty list.
        return desiredAmount >= units.Count ? units : [.. units.OrderByDescending(unit => unit.strength).Take(desiredAmount)];
    }
}
