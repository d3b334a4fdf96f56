using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>How computer players give orders: each is carried out before the call returns.</summary>
public interface IAiBattleCommandsExecutor
{
    void ExecuteCommand(BattleCommandType commandType, int sourceProvinceId, int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> participants);

    /// <summary>The participants must not be empty.</summary>
    void AddCommand(BattleCommandType commandType, int sourceProvinceId, int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> participants);

    void ApplyPendingCommands();

    /// <summary>Drops what was added and not applied; the units are free again.</summary>
    void CancelPendingCommands();
}
