namespace MapRoom.Commands;

/// <summary>One move of units: a relocation, an advance after a won attack or a retreat.</summary>
/// <param name="fromProvinceId">Negative for troops that came from nowhere on the map.</param>
/// <param name="toProvinceId">Where they went.</param>
/// <param name="occupiedProvinceOwnerId">The owner of the destination before the move; -1 for a retreat into an own province.</param>
/// <param name="toProvinceOccupied">Whether the destination changed its owner by this move.</param>
/// <param name="relocatedTypes">Type and level of each unit.</param>
public sealed record TroopsRelocationResult(
    int fromProvinceId,
    int toProvinceId,
    int occupiedProvinceOwnerId,
    bool toProvinceOccupied,
    IReadOnlyList<(TroopsUnitType type, int level)> relocatedTypes);
