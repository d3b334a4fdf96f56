namespace MapRoom.World;

/// <summary>"configs/statistics_factors".</summary>
public sealed record StatisticsFactorsSettings(
    float militaryPowerFactor = 1,
    float availableResourcesFactor = 1,
    float countryIncomeFactor = 1,
    float scienceLevelFactor = 1,
    float provincesTotalFactor = 1);
