namespace MapRoom.World;

/// <summary>The weights of a rating's parts.</summary>
public interface IStatisticsFactorsConfig
{
    float militaryPowerFactor { get; }

    float availableResourcesFactor { get; }

    float countryIncomeFactor { get; }

    float scienceLevelFactor { get; }

    float provincesTotalFactor { get; }
}
