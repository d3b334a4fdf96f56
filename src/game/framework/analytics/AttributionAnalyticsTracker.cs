namespace MapRoom.Framework;

/// <summary>The service attributes the installation by itself and takes no events.</summary>
public sealed class AttributionAnalyticsTracker : BaseObject, IAnalyticsTracker
{
    public AttributionAnalyticsTracker(IAttributionService service, string devKey)
    {
        service.SetDebug(isOn: false);
        service.Initialize(devKey);
        service.Start();
    }
}
