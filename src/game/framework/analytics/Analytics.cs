namespace MapRoom.Framework;

/// <summary>The settings of analytics. Only a phone build has services to give it, so the desktop game sends nothing.</summary>
public sealed class Analytics(
    IMetricsService? metrics = null, IStatisticsService? statistics = null, IAttributionService? attribution = null) : BaseBehaviour
{
    public static bool analyticsEnabled => OperatingSystem.IsAndroid() || OperatingSystem.IsIOS();

    public bool enableMetricsAnalytics { get; init; } = true;
    public string metricsApiKey { get; init; } = "";
    public bool enableStatisticsAnalytics { get; init; } = true;
    public StatisticsAppKeySettings[] statisticsSettings { get; init; } = [];
    public bool enableAttributionAnalytics { get; init; } = true;
    public string attributionDevKey { get; init; } = "";

    public IAnalyticsTracker CreateTracker() => analyticsEnabled ? CreateCompositeTracker() : new FakeAnalyticsTracker();

    /// <summary>Each tracker contacts its service as it is made.</summary>
    public CompositeAnalyticsTracker CreateCompositeTracker()
    {
        var composite = new CompositeAnalyticsTracker();
        if (enableMetricsAnalytics && metrics != null)
            composite.AddTracker(new MetricsAnalyticsTracker(metrics, metricsApiKey));
        if (enableStatisticsAnalytics && statistics != null)
            composite.AddTracker(new StatisticsAnalyticsTracker(statistics, statisticsSettings));
        if (enableAttributionAnalytics && attribution != null)
            composite.AddTracker(new AttributionAnalyticsTracker(attribution, attributionDevKey));
        return composite;
    }
}
