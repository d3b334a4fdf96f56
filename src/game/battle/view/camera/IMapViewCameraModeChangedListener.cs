namespace MapRoom.BattleView;

/// <summary>
/// Follows the camera's zoom: told once at the start of a battle, then at every step. The distance is the field of view in
/// degrees: that is how far the camera seems to be.
/// </summary>
public interface IMapViewCameraModeChangedListener
{
    void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle);

    /// <summary>Most listeners care for the level only.</summary>
    void SyncWithMapCameraZoom(
        MapViewCameraZoomLevel currentLevel, MapViewCameraZoomLevel previousLevel, float distanceFromMap, float rotationAngle)
    {
        if (currentLevel != previousLevel)
            InitializeForMapZoomLevel(currentLevel, distanceFromMap, rotationAngle);
    }
}
