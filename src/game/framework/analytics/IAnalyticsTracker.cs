namespace MapRoom.Framework;

/// <summary>Reports game events to an analytics service. What a tracker does not implement, it discards.</summary>
public interface IAnalyticsTracker
{
    void SetCustomAttribute(string attributeName, string attributeValue) { }
    void SetCustomAttribute(string attributeName, int attributeValue) { }
    void TrackEvent(string eventId, IReadOnlyDictionary<string, object>? args) { }
    void TrackRevenueEvent(string productId, float price, string currency, string transactionId) { }
    void OnPauseChanged(bool pauseStatus) { }
}
