namespace MapRoom.Profile;

/// <summary>Flushes the profile's changes at most once a frame.</summary>
public sealed class UserProgressFlushPolicy(IDeviceDisk deviceDisk) : BaseObject, ILateUpdatable
{
    public void LateUpdate(float seconds)
    {
        if (deviceDisk.hasBufferedData)
            deviceDisk.Flush();
    }
}
