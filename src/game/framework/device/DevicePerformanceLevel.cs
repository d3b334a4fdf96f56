/*
 * Ranks a device in two steps, of which Low rules out the decals.
 */
namespace MapRoom.Framework;

public enum DevicePerformanceLevel : byte
{
    Low = 0,
    Normal = 1,
}
