namespace MapRoom.Profile;

public sealed class RemoteSaves : BaseObject, IRemoteSaves
{
    private const string PendingFlushKey = "__RS_HPF_";
    private const string SynchronizedKey = "__RS_PSN_";
    private const string WaitTerm = "remote_saves/ID_SEARCH_FOR_SAVED_DATA_WAIT_SCREEN_LABEL";
    private const string LoginFailedTerm = "remote_saves/ID_CANNOT_AUTHENTICATE_SOCIAL_NETWORK";
    private const string ForeignAccountTerm = "remote_saves/ID_CANNOT_CONNECT_PROFILE_WITH_SOCIAL_ACCOUNT";
    private const string ReadFailedTerm = "remote_saves/ID_CANNOT_READ_REMOTE_SAVE_FIRST_LAUNCH";

    private readonly IPlatformSocialNetwork _platform;
    private readonly IRemoteSavesProfileAdapter _profile;
    private readonly IGuiEngine _guiEngine;
    private readonly Store _store;
    private bool _waitingForFlushEnd;

    public RemoteSaves(IPlatformSocialNetwork platform, IRemoteSavesProfileAdapter profile, IGuiEngine guiEngine, Store store)
    {
        (_platform, _profile, _guiEngine, _store) = (platform, profile, guiEngine, store);
        if (connectionLost)
            Login(_ => CatchUp());
    }

    public bool available => _platform.available;
    public bool activated => _platform.loggedIn && _profile.connectedToSocialNetworkAccount;
    public bool connectionLost => available && _profile.connectedToSocialNetworkAccount && !_platform.loggedIn;
    public string? cloudServiceName => _platform.socialNetworkName;
    public string? userCloudAccountName => _platform.socialUserName;

    public bool synchronizationCompleted
    {
        get => _store.Get(SynchronizedKey, true);
        private set => _store.Set(SynchronizedKey, value);
    }

    private bool hasPendingFlush
    {
        get => _store.Get(PendingFlushKey, false);
        set => _store.Set(PendingFlushKey, value);
    }

    public void LoadSave(bool notifyWhenNoRemoteSave, bool resolveConflict, RemoteSaveLoadedDelegate? loadedCallback)
    {
        var request = new LoadRequest(notifyWhenNoRemoteSave, resolveConflict, () => loadedCallback?.Invoke());
        if (_platform.loggedIn)
            Synchronize(request);
        else
            LoginWithDialogs(succeeded: () => Synchronize(request), failed: request.completed);
    }

    public void RestoreConnectionWithCloud(RemoteSavesConnectionRestoredDelegate? restoredCallback)
    {
        void Complete() => restoredCallback?.Invoke();

        if (connectionLost)
            LoginWithDialogs(succeeded: () => UploadThen(Complete), failed: Complete);
        else
            Complete();
    }

    public void Flush()
    {
        hasPendingFlush = _waitingForFlushEnd || !_platform.loggedIn;
        if (!hasPendingFlush)
            Upload();
    }

    /// <summary>An account whose save is gone is owed one too; an existing save may be another computer's newer one.</summary>
    private void CatchUp()
    {
        if (hasPendingFlush)
            Flush();
        else if (activated)
            _platform.ReadRemoteSave(FlushIfMissing);
    }

    private void FlushIfMissing(bool success, byte[]? payload)
    {
        if (success && payload is not { Length: > 0 })
            Flush();
    }

    private void Upload()
    {
        if (!_profile.CanConnectTo(_platform.socialUserId))
        {
            _platform.Logout();
            return;
        }
        _waitingForFlushEnd = true;
        _platform.WriteRemoteSaves(_profile.ToBinary(), EndUpload);
    }

    private void EndUpload(bool success)
    {
        _waitingForFlushEnd = false;
        if (!success)
            hasPendingFlush = true;
        else if (hasPendingFlush)
            Flush();
    }

    /// <summary>A connected profile has nothing left to merge.</summary>
    private void UploadThen(Action completed)
    {
        synchronizationCompleted = true;
        Flush();
        completed();
    }

    /// <summary>Answers with the term of the failure, or with null.</summary>
    private void Login(Action<string?> answered) => _platform.Login((loggedIn, _, userId) =>
    {
        var isForeign = loggedIn && !_profile.CanConnectTo(userId);
        if (isForeign)
            _platform.Logout();
        answered(isForeign ? ForeignAccountTerm : loggedIn ? null : LoginFailedTerm);
    });

    private void LoginWithDialogs(Action succeeded, Action failed)
    {
        _guiEngine.ShowWaitDialog(WaitTerm, localizeMessage: true);
        Login(failure =>
        {
            _guiEngine.HideWaitDialog();
            if (failure == null)
                succeeded();
            else
                Fail(failure, failed);
        });
    }

    private void Synchronize(LoadRequest request)
    {
        if (_profile.connectedToSocialNetworkAccount)
        {
            UploadThen(request.completed);
            return;
        }
        _guiEngine.ShowWaitDialog(WaitTerm, localizeMessage: true);
        _platform.ReadRemoteSave((success, payload) =>
        {
            _guiEngine.HideWaitDialog();
            if (!success)
                Fail(ReadFailedTerm, request.completed);
            else if (_platform.socialUserId is { } userId && _profile.CanConnectTo(userId))
                Merge(payload, userId, request);
            else
                Fail(ForeignAccountTerm, request.completed);
        });
    }

    private void Merge(byte[]? payload, string userId, LoadRequest request)
    {
        synchronizationCompleted = false;
        if (!_profile.CanDecode(payload))
        {
            Fail(ReadFailedTerm, request.completed);
            return;
        }
        _profile.InitializeFrom(payload, userId, request.notifyWhenNoRemoteSave, request.resolveConflict, () =>
        {
            synchronizationCompleted = true;
            request.completed();
        });
    }

    private void Fail(string term, Action closed)
    {
        _platform.Logout();
        _guiEngine.ShowMessageDialog(term, localizeMessage: true, () => closed());
    }

    private sealed record LoadRequest(bool notifyWhenNoRemoteSave, bool resolveConflict, Action completed);
}
