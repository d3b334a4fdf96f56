namespace MapRoom.Framework;

/// <summary>A desktop has no account of its own: everything fails at once.</summary>
public sealed class UnimplementedSocialNetwork : BaseObject, IPlatformSocialNetwork
{
    /// <summary>Never raised: nobody logs in.</summary>
    public event Action? OnLoggedOut
    {
        add { }
        remove { }
    }

    public bool available => false;
    public string? socialNetworkName => null;
    public string? socialUserName => null;
    public string? socialUserId => null;
    public bool loggedIn => false;

    public void Login(PlatformSocialNetworkLoginResultDelegate? loggedInCallback) =>
        loggedInCallback?.Invoke(loggedIn: false, socialUserName: null, socialUserId: null);

    public void Logout()
    {
    }

    public void ReadRemoteSave(RemoteSaveReadDelegate? saveLoadedCallback) => saveLoadedCallback?.Invoke(success: false, binaryData: null);

    public void WriteRemoteSaves(byte[] progress, RemoteSaveWrittenDelegate? saveUploadedCallback) =>
        saveUploadedCallback?.Invoke(success: false);
}
