namespace MapRoom.World;

/// <summary>"configs/statistics_ratings".</summary>
public sealed record StatisticsRatingsSettings(MinRankSettings[] minRankSettings);
