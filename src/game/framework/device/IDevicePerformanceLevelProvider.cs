/*
 * Supplies the device level on which the visibility of the decals depends.
 */
namespace MapRoom.Framework;

public interface IDevicePerformanceLevelProvider
{
    DevicePerformanceLevel level { get; }
}
