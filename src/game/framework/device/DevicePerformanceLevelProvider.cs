namespace MapRoom.Framework;

/// <summary>Many drivers do not tell their graphics memory; it is then taken to be enough.</summary>
public sealed class DevicePerformanceLevelProvider(Screen? screen = null) : BaseObject, IDevicePerformanceLevelProvider
{
    private const int LowMegabytes = 512;

    public DevicePerformanceLevel level =>
        screen is { GraphicsMegabytes: <= LowMegabytes } ? DevicePerformanceLevel.Low : DevicePerformanceLevel.Normal;
}
