namespace MapRoom.Framework;

/// <summary>The service counts starts by itself and takes no events.</summary>
public sealed class StatisticsAnalyticsTracker : BaseObject, IAnalyticsTracker
{
    public StatisticsAnalyticsTracker(IStatisticsService service, StatisticsAppKeySettings[] settings)
    {
        service.DisableLog();
        if (Array.Find(settings, static entry => entry.platform == StatisticsPlatform.Android) is { } keys)
            service.Initialize(keys.appID, keys.secretKey);
    }
}
