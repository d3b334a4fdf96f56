namespace MapRoom.Profile;

public interface IProfileConflictResolverView
{
    /// <summary>True for the local profile.</summary>
    event Action<bool> OnProfileSelected;

    void Show(ConflictedProfileInfo localProfile, ConflictedProfileInfo remoteProfile);

    void Destroy();
}
