using MapRoom.Commands;

namespace MapRoom.Hud;

/// <summary>Null when no command was made.</summary>
public delegate void UserTroopsMoveCreatedDelegate(IBattleCommand? createdCommand);

/// <summary>Which moves the user can make, and the making of them.</summary>
public interface IUserTroopsMover
{
    event BattleCommandCancelledDelegate OnTroopsMoveCancelled;

    IReadOnlyList<TroopsBranch> GetAvailableTroopsBranches(int provinceId);

    bool CanAddMoveFrom(int provinceId, TroopsBranch branch);

    bool CanPerformMove(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch);

    ITroopsPossibleDestinations? GetTroopsPossibleDestinations(int sourceProvinceId, TroopsBranch branch);

    IReadOnlyList<IProtectedArea>? GetProtectedAreas(int sourceProvinceId, TroopsBranch branch);

    /// <summary>Answers at once, or after the user has chosen the kind of command and heard the warnings.</summary>
    void AddTroopsCommand(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, UserTroopsMoveCreatedDelegate moveCreatedCallback);

    /// <summary>Only these pairs of source and destination; null allows every move.</summary>
    void SetAllowedMovesDirections(IReadOnlyList<(int, int)>? moves);
}
