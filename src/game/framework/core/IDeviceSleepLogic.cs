/*
 * Lets callers hold the screen on or return it to the system's settings.
 */
namespace MapRoom.Framework;

public interface IDeviceSleepLogic
{
    void NeverSleep();

    void SleepUsingSystemSettings();
}
