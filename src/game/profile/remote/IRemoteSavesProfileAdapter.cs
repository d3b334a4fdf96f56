namespace MapRoom.Profile;

public delegate void ProfileInitializedFromRemoteSavesDelegate();

/// <summary>The profile as the cloud sees it.</summary>
public interface IRemoteSavesProfileAdapter
{
    /// <summary>A profile stays with its first account.</summary>
    bool CanConnectTo(string? userSocialId);

    bool connectedToSocialNetworkAccount { get; }

    /// <summary>False for a damaged payload. No payload at all is fine.</summary>
    bool CanDecode(byte[]? remoteData);

    /// <summary>Connects the profile to the account and keeps either it or the payload.</summary>
    void InitializeFrom(
        byte[]? remoteData, string userSocialId, bool notifyWhenNoRemoteSave, bool resolveConflict,
        ProfileInitializedFromRemoteSavesDelegate completedCallback);

    byte[] ToBinary();
}
