using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Framework;

public sealed class AnalyticsTests
{
    private readonly Stub<IMetricsService> _metrics = new();
    private readonly Stub<IStatisticsService> _statistics = new();
    private readonly Stub<IAttributionService> _attribution = new();

    private IEnumerable<string> Calls => [.. _metrics.Calls, .. _statistics.Calls, .. _attribution.Calls];

    [Fact]
    public void The_desktop_contacts_no_service()
    {
        new Analytics(_metrics.Object, _statistics.Object, _attribution.Object).CreateTracker().TrackEvent("game_started", args: null);

        Assert.Empty(Calls);
    }

    [Theory]
    [InlineData(true, true, true, "Activate ResumeSession DisableLog SetDebug Initialize Start")]
    [InlineData(false, true, false, "DisableLog")]
    [InlineData(false, false, false, "")]
    public void Only_enabled_services_are_started(bool metrics, bool statistics, bool attribution, string calls)
    {
        new Analytics(_metrics.Object, _statistics.Object, _attribution.Object)
        {
            enableMetricsAnalytics = metrics,
            enableStatisticsAnalytics = statistics,
            enableAttributionAnalytics = attribution,
        }.CreateCompositeTracker();

        Assert.Equal(calls, string.Join(' ', Calls));
    }

    [Fact]
    public void Statistics_take_the_first_Android_keys()
    {
        var keys = "";
        _statistics.Do(nameof(IStatisticsService.Initialize), (string appId, string secret) => keys += appId + secret);

        _ = new StatisticsAnalyticsTracker(
            _statistics.Object,
            [Keys(StatisticsPlatform.iOS, "a"), Keys(StatisticsPlatform.Android, "b"), Keys(StatisticsPlatform.Android, "c")]);

        Assert.Equal("b!", keys);
    }

    [Fact]
    public void Metrics_hear_each_change_of_the_pause_once_and_empty_events_by_name()
    {
        var tracker = new Analytics(_metrics.Object).CreateCompositeTracker();
        _metrics.Calls.Clear();

        Array.ForEach([false, true, true, false], tracker.OnPauseChanged);
        tracker.TrackEvent("empty", new Dictionary<string, object>());
        tracker.TrackEvent("none", args: null);
        tracker.SetCustomAttribute("level", 3);
        tracker.SetCustomAttribute("country", "France");

        Assert.Equal(
            ["PauseSession", "ResumeSession", "ReportEvent", "ReportEventWithParameters", "SetProfileNumber", "SetProfileText"],
            _metrics.Calls);
    }

    [Fact]
    public void Revenue_carries_its_transaction_as_JSON()
    {
        var reported = (0m, "");
        _metrics.Do(nameof(IMetricsService.ReportRevenue),
            (string _, decimal price, string _, string payload) => reported = (price, payload));

        new Analytics(_metrics.Object).CreateCompositeTracker().TrackRevenueEvent("gold", 0.99f, "EUR", @"a\1");

        Assert.Equal((0.99m, """{"transaction_id":"a\\1"}"""), reported);
    }

    private static StatisticsAppKeySettings Keys(StatisticsPlatform platform, string id) =>
        new() { platform = platform, appID = id, secretKey = "!" };
}
