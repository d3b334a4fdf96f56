namespace MapRoom.Playback;

public delegate void CinemaCameraZoomLevelAdjusted(MapViewCameraZoomLevel currentLevel);
public delegate void CinemaCameraCenteredDelegate();

/// <summary>Moves the map camera for the playback.</summary>
public interface ICinemaCamera
{
    /// <summary>Comes back from the levels without troops to the landscape.</summary>
    void AdjustZoomLevel(CinemaCameraZoomLevelAdjusted adjustedCallback);

    void CenterCameraAt(IReadOnlyList<int>? eventProvinces, CinemaCameraCenteredDelegate centeredCallback);

    /// <summary>Like a move, but without animation.</summary>
    void JumpTo(IReadOnlyList<int>? eventProvinces);

    bool isMoving { get; }

    /// <summary>Stops where the camera is; that counts as an arrival.</summary>
    void CancelMove();
}
