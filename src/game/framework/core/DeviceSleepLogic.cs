/*
 * Passes the choice on to the host, as true to hold the screen on and false to stop.
 */
using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

public sealed class DeviceSleepLogic(IHost host) : BaseObject, IDeviceSleepLogic
{
    public void NeverSleep() => host.KeepScreenOn(true);

    public void SleepUsingSystemSettings() => host.KeepScreenOn(false);
}
