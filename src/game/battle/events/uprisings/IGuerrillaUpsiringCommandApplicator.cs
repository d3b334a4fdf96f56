using MapRoom.Commands;

namespace MapRoom.Events;

/// <summary>Keeps the uprisings until the playback can show them.</summary>
public interface IGuerrillaUpsiringCommandApplicator
{
    IReadOnlyList<int> pendingProvinces { get; }

    void AddAttackCommand(int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units);

    /// <summary>Each uprising fights on its own, in the order they were added.</summary>
    IReadOnlyList<IBattleCommandsExecutionResult> ApplyPendingCommands();
}
