namespace MapRoom.Events;

/// <summary>An event and what follows each of its two options; -1 for nothing.</summary>
public sealed record EventInChainParameters(
    int uniqueIndex,
    string id,
    EventGroup group,
    bool isStartEvent,
    bool isRepeatable,
    bool isPositive,
    int[] optionsNextEventIndexes);
