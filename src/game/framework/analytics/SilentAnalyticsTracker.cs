namespace MapRoom.Framework;

/// <summary>Base of the trackers that discard every event.</summary>
public abstract class SilentAnalyticsTracker : BaseObject, IAnalyticsTracker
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
