namespace MapRoom.Missions;

/// <summary>Without shouldBeOwned the listed provinces must NOT belong to the player.</summary>
public sealed record CaptureProvincesTaskParameters(
    int[]? provincesIds = null, int? amount = null, bool shouldBeOwned = false, string? provincesFilter = null);
