namespace MapRoom.Commands;

/// <summary>What became of one executed set of commands.</summary>
public interface IBattleCommandsExecutionResult
{
    /// <summary>The source of each command, in order; repeats and negative ones included.</summary>
    IReadOnlyList<int> commandsSourceProvinces { get; }

    int commandDestinationProvince { get; }

    TroopsBranch usedTroopsBranch { get; }

    /// <summary>Null when nobody fought.</summary>
    IBetweenTroopsCombatResult? combat { get; }

    /// <summary>Null when the aggressor lost the combat.</summary>
    IReadOnlyList<TroopsRelocationResult>? relocations { get; }
}
