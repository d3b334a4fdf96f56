namespace MapRoom.BattleView;

/// <summary>Tells everybody who follows the zoom: the level at the start, then every step.</summary>
public sealed class MapViewCameraModeChangedEventsHandler(
    IMapViewCamera camera, Camera eye, IReadOnlyList<IMapViewCameraModeChangedListener> listeners)
    : GameRegimeSyncActivationAction
{
    private MapViewCameraZoomLevel _previousLevel;

    protected override void DoSyncActivation()
    {
        camera.OnCameraZoomChanged += CameraZoomChanged;
        _previousLevel = camera.currentZoomLevel;
        foreach (var listener in listeners)
            listener.InitializeForMapZoomLevel(_previousLevel, eye.FieldOfView, camera.rotationAngle);
    }

    private void CameraZoomChanged(MapViewCameraZoomLevel currentLevel, float distanceFromMap, float rotationAngle)
    {
        for (var i = 0; i < listeners.Count; i++)
            listeners[i].SyncWithMapCameraZoom(currentLevel, _previousLevel, distanceFromMap, rotationAngle);
        _previousLevel = currentLevel;
    }
}
