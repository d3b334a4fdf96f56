namespace MapRoom.Profile;

public delegate void RemoteSaveLoadedDelegate();

public delegate void RemoteSavesConnectionRestoredDelegate();

/// <summary>The copy of the profile in the cloud. It is merged once, on connecting; from then on it only follows the profile.</summary>
public interface IRemoteSaves
{
    bool available { get; }

    /// <summary>Signed in with a connected profile: every change is uploaded.</summary>
    bool activated { get; }

    /// <summary>The profile is connected to an account, and there is a cloud to sign in to, but nobody is signed in.</summary>
    bool connectionLost { get; }

    /// <summary>False while a cloud save has been read but not merged, also after a restart.</summary>
    bool synchronizationCompleted { get; }

    /// <summary>Signs in, reads the cloud save and merges it. Tells the player of failures, and calls back whatever the outcome.</summary>
    void LoadSave(bool notifyWhenNoRemoteSave, bool resolveConflict, RemoteSaveLoadedDelegate? loadedCallback);

    void RestoreConnectionWithCloud(RemoteSavesConnectionRestoredDelegate? restoredCallback);

    /// <summary>Uploads the profile: now, after the running upload, or once the connection is restored.</summary>
    void Flush();

    string? cloudServiceName { get; }
    string? userCloudAccountName { get; }
}
