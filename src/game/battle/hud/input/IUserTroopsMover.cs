using MapRoom.Commands;

namespace MapRoom.Hud;

/// <summary>Null when no command was made.</summary>
public delegate void UserTroopsMoveCreatedDelegate(IBattleCommand? createdCommand);

/// <summary>Finds the moves available to the user and creates their commands.</summary>
public interface IUserTroopsMover
{
    event BattleCommandCancelledDelegate OnTroopsMoveCancelled;

    IReadOnlyList<TroopsBranch> GetAvailableTroopsBranches(int provinceId);

    bool CanAddMoveFrom(int provinceId, TroopsBranch branch);

    bool CanPerformMove(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch);

    ITroopsPossibleDestinations? GetTroopsPossibleDestinations(int sourceProvinceId, TroopsBranch branch);

    IReadOnlyList<IProtectedArea>? GetProtectedAreas(int sourceProvinceId, TroopsBranch branch);

    /// <summary>Calls back at once, or after the user has chosen the command type and confirmed any warnings.</summary>
    void AddTroopsCommand(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, UserTroopsMoveCreatedDelegate moveCreatedCallback);

    /// <summary>Only these pairs of source and destination; null allows every move.</summary>
    void SetAllowedMovesDirections(IReadOnlyList<(int, int)>? moves);
}
