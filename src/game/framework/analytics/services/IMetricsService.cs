namespace MapRoom.Framework;

/// <summary>The client of a service that collects events, profile attributes, revenue and sessions.</summary>
public interface IMetricsService
{
    void Activate(string apiKey, MetricsConfiguration configuration);
    void PauseSession();
    void ResumeSession();
    void ReportEvent(string name);
    void ReportEventWithParameters(string name, IReadOnlyDictionary<string, object>? parameters);
    void SetProfileText(string attribute, string value);
    void SetProfileNumber(string attribute, int value);

    /// <param name="payload">A JSON object.</param>
    void ReportRevenue(string productId, decimal price, string currency, string payload);
}
