namespace MapRoom.Profile;

/// <summary>Saves and uploads the profile's changes at most once a frame.</summary>
public sealed class UserProgressFlushPolicy(IDeviceDisk deviceDisk, IRemoteSaves remoteSaves) : BaseObject, ILateUpdatable
{
    public void LateUpdate(float seconds)
    {
        if (!deviceDisk.hasBufferedData)
            return;
        deviceDisk.Flush();
        if (remoteSaves.activated || remoteSaves.connectionLost)
            remoteSaves.Flush();
    }
}
