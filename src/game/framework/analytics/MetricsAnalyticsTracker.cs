using System.Text.Json;

namespace MapRoom.Framework;

public sealed class MetricsAnalyticsTracker : BaseObject, IAnalyticsTracker
{
    private readonly IMetricsService _service;
    private bool _actualPauseStatus;

    public MetricsAnalyticsTracker(IMetricsService service, string apiKey)
    {
        _service = service;
        service.Activate(apiKey, new MetricsConfiguration(
            sessionTimeoutSeconds: 10, crashReporting: true, locationTracking: false, logs: true,
            handleFirstActivationAsUpdate: false, statisticsSending: true));
        service.ResumeSession();
    }

    public void SetCustomAttribute(string attributeName, string attributeValue) => _service.SetProfileText(attributeName, attributeValue);

    public void SetCustomAttribute(string attributeName, int attributeValue) => _service.SetProfileNumber(attributeName, attributeValue);

    public void TrackEvent(string eventId, IReadOnlyDictionary<string, object>? args)
    {
        if (args is { Count: 0 })
            _service.ReportEvent(eventId);
        else
            _service.ReportEventWithParameters(eventId, args);
    }

    public void TrackRevenueEvent(string productId, float price, string currency, string transactionId) =>
        _service.ReportRevenue(productId, (decimal)price, currency, JsonSerializer.Serialize(new { transaction_id = transactionId }));

    public void OnPauseChanged(bool pauseStatus)
    {
        if (pauseStatus == _actualPauseStatus)
            return;
        _actualPauseStatus = pauseStatus;
        if (pauseStatus)
            _service.PauseSession();
        else
            _service.ResumeSession();
    }
}
