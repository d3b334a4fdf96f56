namespace MapRoom.Profile;

/// <summary>Makes the profile's changes last once a frame, however many there were.</summary>
public sealed class UserProgressFlushPolicy(IDeviceDisk deviceDisk) : BaseObject, ILateUpdatable
{
    public void LateUpdate(float seconds)
    {
        if (deviceDisk.hasBufferedData)
            deviceDisk.Flush();
    }
}
