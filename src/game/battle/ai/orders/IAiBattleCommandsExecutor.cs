using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Executes the AI's commands synchronously, and tells what they must spare and keep for the sake of the user's mission.</summary>
public interface IAiBattleCommandsExecutor
{
    /// <summary>Whether the current player may take the province from its owner. Tasks ask before they choose a victim.</summary>
    bool MayOccupy(int provinceId);

    /// <summary>Whether the province decides the mission of the user, who is an enemy of the current player.</summary>
    bool IsWantedByUser(int provinceId);

    void ExecuteCommand(
        BattleCommandType commandType, int sourceProvinceId, int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> participants);

    /// <summary>The participants must not be empty.</summary>
    void AddCommand(
        BattleCommandType commandType, int sourceProvinceId, int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> participants);

    void ApplyPendingCommands();

    /// <summary>Drops what was added and not applied; the units are free again.</summary>
    void CancelPendingCommands();
}
