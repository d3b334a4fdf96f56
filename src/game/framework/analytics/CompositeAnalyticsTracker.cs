namespace MapRoom.Framework;

/// <summary>Forwards every call to its trackers, in the order in which they were added.</summary>
public sealed class CompositeAnalyticsTracker : BaseObject, IAnalyticsTracker
{
    private readonly List<IAnalyticsTracker> _trackers = [];

    public void AddTracker(IAnalyticsTracker tracker) => _trackers.Add(tracker);

    public void SetCustomAttribute(string attributeName, string attributeValue) =>
        _trackers.ForEach(tracker => tracker.SetCustomAttribute(attributeName, attributeValue));

    public void SetCustomAttribute(string attributeName, int attributeValue) =>
        _trackers.ForEach(tracker => tracker.SetCustomAttribute(attributeName, attributeValue));

    public void TrackEvent(string eventId, IReadOnlyDictionary<string, object>? args) =>
        _trackers.ForEach(tracker => tracker.TrackEvent(eventId, args));

    public void TrackRevenueEvent(string productId, float price, string currency, string transactionId) =>
        _trackers.ForEach(tracker => tracker.TrackRevenueEvent(productId, price, currency, transactionId));

    public void OnPauseChanged(bool pauseStatus) => _trackers.ForEach(tracker => tracker.OnPauseChanged(pauseStatus));
}
