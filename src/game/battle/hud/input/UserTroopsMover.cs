/*
 * Answers what the user's troops can do from a province and puts the resulting commands in the
 * queue. CanAddMoveFrom is the common precondition: the user's own province, no command queued
 * from it and idle units in the branch. Destinations, protected areas and new commands all depend
 * on it, and IBattleCommandsCreator decides the rest. A province can therefore start only one move
 * at a time through this class.
 */
using MapRoom.Commands;

namespace MapRoom.Hud;

/// <summary>Turns the user's moves into commands and queues them.</summary>
public sealed class UserTroopsMover(IBattle battle, IBattleCommandsQueue battleCommandsQueue, IBattleCommandsCreator battleCommandsCreator)
    : BaseObject, IUserTroopsMover
{
    /// <summary>
    /// Pairs of source and destination province. Null allows every direction, while an empty list
    /// allows none.
    /// </summary>
    private IReadOnlyList<(int, int)>? _allowedMoves;

    public event BattleCommandCancelledDelegate OnTroopsMoveCancelled
    {
        // Subscribers are attached to the queue itself, so they also hear of commands that were
        // cancelled without this class.
        add => battleCommandsQueue.OnCommandCancelled += value;
        remove => battleCommandsQueue.OnCommandCancelled -= value;
    }

    /// <summary>A province with a pending move offers only the branch that moves.</summary>
    public IReadOnlyList<TroopsBranch> GetAvailableTroopsBranches(int provinceId)
    {
        if (battleCommandsQueue.GetCommandFrom(provinceId) is { } command)
            return [command.troopsBranch];
        // The order of TroopsBranches.All decides which branch a click selects first. A province
        // without troops gives an empty list.
        return battle.GetProvinceTroops(provinceId) is { } troops
            ? [.. TroopsBranches.All.Where(branch => troops.GetUnitsTotal(branch) > 0)]
            : [];
    }

    public bool CanAddMoveFrom(int provinceId, TroopsBranch branch) =>
        provinceId >= 0
        && battle.IsUserProvince(provinceId)
        && battleCommandsQueue.GetCommandFrom(provinceId) == null
        && battle.GetProvinceTroops(provinceId) is { } troops
        && troops.HasIdleUnitsIn(branch);

    public bool CanPerformMove(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch) =>
        CanAddMoveFrom(sourceProvinceId, branch)
        && battleCommandsCreator.CanCreateCommand(sourceProvinceId, destinationProvinceId, branch,
            GetUnitsOnTheirWay(destinationProvinceId, branch));

    public ITroopsPossibleDestinations? GetTroopsPossibleDestinations(int sourceProvinceId, TroopsBranch branch) =>
        CanAddMoveFrom(sourceProvinceId, branch)
            ? battleCommandsCreator.GetDestinationsForTroopsAt(sourceProvinceId, branch, _allowedMoves)
            : null;

    public IReadOnlyList<IProtectedArea>? GetProtectedAreas(int sourceProvinceId, TroopsBranch branch) =>
        CanAddMoveFrom(sourceProvinceId, branch)
            ? battleCommandsCreator.GetEnemiesProtectedAreasForTroopsAt(sourceProvinceId, branch)
            : null;

    public void AddTroopsCommand(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, UserTroopsMoveCreatedDelegate moveCreatedCallback)
    {
        var isBesideTheMap = destinationProvinceId < 0;
        if (isBesideTheMap || !CanAddMoveFrom(sourceProvinceId, branch)
            || _allowedMoves?.Contains((sourceProvinceId, destinationProvinceId)) == false)
        {
            // The callback is called on refusal too, because SelectedProvince waits for it to
            // refresh its marks.
            moveCreatedCallback(null);
            return;
        }
        battleCommandsCreator.CreateCommand(sourceProvinceId, destinationProvinceId, branch,
            GetUnitsOnTheirWay(destinationProvinceId, branch), command =>
        {
            // The command must be queued before the callback: SelectedProvince then raises
            // OnStateChanged, and UserMovesEventsProvider looks for the command in the queue.
            if (command != null)
                battleCommandsQueue.AddCommand(command);
            moveCreatedCallback(command);
        });
    }

    public void SetAllowedMovesDirections(IReadOnlyList<(int, int)>? moves) => _allowedMoves = moves;

    private int GetUnitsOnTheirWay(int provinceId, TroopsBranch branch) => battleCommandsQueue.GetUnitsTotalMovingTo(provinceId, branch);
}
