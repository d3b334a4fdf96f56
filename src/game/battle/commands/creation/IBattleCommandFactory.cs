namespace MapRoom.Commands;

/// <summary>The answer to a warning: whether the user goes on.</summary>
public delegate void CommandWarningClosedDelegate(bool ignored);

/// <summary>Knows one kind of command: when it is possible, and how to make it.</summary>
public interface IBattleCommandFactory
{
    BattleCommandType commandType { get; }

    bool CanCreateCommand(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal);

    IBattleCommand? CreateCommand(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal);

    IReadOnlyList<int>? GetDestinationProvincesForTroopsAt(int provinceId, TroopsBranch branch);

    IReadOnlyList<float>? GetDestinationRangesForTroopsAt(int provinceId, TroopsBranch branch);

    IReadOnlyList<IProtectedArea>? GetEnemiesProtectedAreasForTroopsAt(int sourceProvinceId, TroopsBranch branch);

    void WarnUserAboutDanger(int destinationProvinceId, CommandWarningClosedDelegate closedCallback);
}
