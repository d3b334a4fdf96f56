namespace MapRoom.Framework;

public delegate void PlatformSocialNetworkLoginResultDelegate(bool loggedIn, string? socialUserName, string? socialUserId);

public delegate void RemoteSaveReadDelegate(bool success, byte[]? binaryData);

public delegate void RemoteSaveWrittenDelegate(bool success);

/// <summary>The platform's account and the one saved game that it keeps for the player.</summary>
public interface IPlatformSocialNetwork
{
    /// <summary>Also after a failure, which ends the session unasked.</summary>
    event Action OnLoggedOut;

    bool available { get; }
    string? socialNetworkName { get; }
    void Login(PlatformSocialNetworkLoginResultDelegate? loggedInCallback);
    string? socialUserName { get; }
    string? socialUserId { get; }
    bool loggedIn { get; }
    void Logout();
    void ReadRemoteSave(RemoteSaveReadDelegate? saveLoadedCallback);
    void WriteRemoteSaves(byte[] progress, RemoteSaveWrittenDelegate? saveUploadedCallback);
}
