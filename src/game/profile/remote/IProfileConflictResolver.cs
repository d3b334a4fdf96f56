namespace MapRoom.Profile;

public delegate void ProfileConflictResolvedDelegate(bool useLocal);

/// <summary>Lets the player choose between the profile of this computer and the cloud's.</summary>
public interface IProfileConflictResolver
{
    void Show(IProfile localProfile, IProfile remoteProfile, ProfileConflictResolvedDelegate resolvedCallback);
}
