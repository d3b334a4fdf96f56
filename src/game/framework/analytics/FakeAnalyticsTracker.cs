namespace MapRoom.Framework;

/// <summary>Discards every event: the desktop game sends nothing.</summary>
public sealed class FakeAnalyticsTracker : BaseObject, IAnalyticsTracker
{
    public void SetCustomAttribute(string attributeName, string attributeValue)
    {
    }

    public void SetCustomAttribute(string attributeName, int attributeValue)
    {
    }

    public void TrackEvent(string eventId, IReadOnlyDictionary<string, object>? args)
    {
    }

    public void TrackRevenueEvent(string productId, float price, string currency, string transactionId)
    {
    }

    public void OnPauseChanged(bool pauseStatus)
    {
    }
}
