namespace MapRoom.Framework;

/// <summary>Not a record, whose ToString would print the secret.</summary>
public sealed class StatisticsAppKeySettings
{
    public required StatisticsPlatform platform { get; init; }
    public required string appID { get; init; }
    public required string secretKey { get; init; }
}
