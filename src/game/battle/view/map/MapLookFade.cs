namespace MapRoom.BattleView;

/// <summary>
/// Takes the map from one level's look to the next by time and not by zoom, so that the camera never rests between two looks.
/// On weak devices the look changes at once.
/// </summary>
public sealed class MapLookFade(Stage stage, IDevicePerformanceLevelProvider performance) : BaseObject, IMapViewCameraModeChangedListener
{
    private const float FadeSeconds = 0.25f;

    private MapLook _from, _to;
    private float _startTime;

    public MapLook look => performance.level == DevicePerformanceLevel.Low
        ? _to
        : MapLook.Lerp(_from, _to, MathF.Min((stage.Time - _startTime) / FadeSeconds, 1));

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle) =>
        _from = _to = MapLook.At(level);

    public void SyncWithMapCameraZoom(
        MapViewCameraZoomLevel currentLevel, MapViewCameraZoomLevel previousLevel, float distanceFromMap, float rotationAngle)
    {
        if (currentLevel != previousLevel)
        {
            _from = look;
            _to = MapLook.At(currentLevel);
            _startTime = stage.Time;
        }
    }
}
