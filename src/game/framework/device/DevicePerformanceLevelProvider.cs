namespace MapRoom.Framework;

/// <summary>Every desktop that can open the window has enough graphics memory.</summary>
public sealed class DevicePerformanceLevelProvider : BaseObject, IDevicePerformanceLevelProvider
{
    public DevicePerformanceLevel level => DevicePerformanceLevel.Normal;
}
