namespace MapRoom.Framework;

/// <summary>Reports what happens in the game to its makers.</summary>
public interface IAnalyticsTracker
{
    void SetCustomAttribute(string attributeName, string attributeValue);
    void SetCustomAttribute(string attributeName, int attributeValue);
    void TrackEvent(string eventId, IReadOnlyDictionary<string, object>? args);
    void TrackRevenueEvent(string productId, float price, string currency, string transactionId);
    void OnPauseChanged(bool pauseStatus);
}
