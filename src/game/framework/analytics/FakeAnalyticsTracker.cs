namespace MapRoom.Framework;

/// <summary>Discards every event: the desktop game sends nothing.</summary>
public sealed class FakeAnalyticsTracker : BaseObject, IAnalyticsTracker;
