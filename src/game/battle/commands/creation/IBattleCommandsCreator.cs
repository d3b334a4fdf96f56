namespace MapRoom.Commands;

public delegate void BattleCommandCreatedDelegate(IBattleCommand? command);

/// <summary>Turns the user's wish to act between two provinces into a command.</summary>
public interface IBattleCommandsCreator
{
    bool CanCreateCommand(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal);

    /// <summary>
    /// Asks what it must ask the user, then answers with the command, or null. No answer when the user closes the choice of kinds.
    /// </summary>
    void CreateCommand(
        int sourceProvinceId,
        int destinationProvinceId,
        TroopsBranch branch,
        int unitsWaitingMoveToDestinationTotal,
        BattleCommandCreatedDelegate createdCallback);

    /// <summary>Where the troops could go; with a list of allowed moves, only what stands in it.</summary>
    ITroopsPossibleDestinations GetDestinationsForTroopsAt(
        int sourceProvinceId,
        TroopsBranch branch,
        IReadOnlyList<(int source, int destination)>? allowedMoves);

    IReadOnlyList<IProtectedArea> GetEnemiesProtectedAreasForTroopsAt(int sourceProvinceId, TroopsBranch branch);
}
