namespace MapRoom.Profile;

public sealed class RemoteSavesProfileAdapter(IProfile mainProfile, IProfileConflictResolver conflictResolver, IGuiEngine guiEngine)
    : BaseObject, IRemoteSavesProfileAdapter
{
    private const string NoSaveTerm = "remote_saves/ID_CANNOT_FIND_REMOTE_SAVE_FIRST_LAUNCH";

    /// <summary>Every payload is read here first, so that a damaged one never touches the player's profile.</summary>
    private readonly UserProfile _tempProfile = new(new LocalDisk(new Store()));

    public bool connectedToSocialNetworkAccount => !string.IsNullOrEmpty(mainProfile.userSocialId);

    private bool isDeviceAhead => _tempProfile.userLevel == mainProfile.userLevel
        ? _tempProfile.experience < mainProfile.experience
        : _tempProfile.userLevel < mainProfile.userLevel;

    public bool CanConnectTo(string? userSocialId) => !connectedToSocialNetworkAccount || mainProfile.userSocialId == userSocialId;

    public bool CanDecode(byte[]? remoteData)
    {
        try
        {
            if (remoteData is { Length: > 0 })
                _tempProfile.InitializeFrom(remoteData);
            return true;
        }
        catch (InvalidDataException error)
        {
            Log.Line($"The cloud save is damaged: {error.Message}");
            return false;
        }
    }

    public void InitializeFrom(
        byte[]? remoteData, string userSocialId, bool notifyWhenNoRemoteSave, bool resolveConflict,
        ProfileInitializedFromRemoteSavesDelegate completedCallback)
    {
        if (remoteData is not { Length: > 0 })
        {
            ConnectToEmptyAccount(userSocialId, notifyWhenNoRemoteSave, completedCallback);
            return;
        }
        _tempProfile.InitializeFrom(remoteData);
        Choose(resolveConflict, useLocal =>
        {
            if (!useLocal)
                mainProfile.InitializeFrom(remoteData);
            mainProfile.ConnectTo(userSocialId); // last: a save that was copied from another folder carries that folder's id
            completedCallback();
        });
    }

    public byte[] ToBinary() => mainProfile.ToBinary();

    private void ConnectToEmptyAccount(string userSocialId, bool notify, ProfileInitializedFromRemoteSavesDelegate completedCallback)
    {
        mainProfile.ConnectTo(userSocialId);
        if (notify)
            guiEngine.ShowMessageDialog(NoSaveTerm, localizeMessage: true, () => completedCallback());
        else
            completedCallback();
    }

    private void Choose(bool resolveConflict, ProfileConflictResolvedDelegate chosen)
    {
        if (resolveConflict && !isDeviceAhead)
            conflictResolver.Show(mainProfile, _tempProfile, chosen);
        else
            chosen(useLocal: isDeviceAhead);
    }
}
