namespace MapRoom.Economy;

/// <summary>
/// One technology. Saved battles know it by its index within the tree; the parameters are a JSON object whose keys depend on the type.
/// </summary>
public sealed record TechnologyParameters(
    int index,
    TechnologyType type,
    string nameId,
    string shortDescriptionId,
    string fullDescriptionId,
    string iconName,
    string parameters,
    int linePosition,
    int columnPosition,
    int[] blockingTechs,
    bool isAllBlocking,
    int price,
    int duration,
    bool isAdditional);
