using System.Numerics;

namespace MapRoom.BattleView;

public sealed class MapViewCameraZoomRoutine(IMapZoomLevelsConfig zoomLevelsConfig, IAsyncProcessor asyncProcessor, Stage stage)
    : AsyncDataInitializer, IMapViewCameraZoomRoutine
{
    /// <summary>Degrees for each unit by which the fingers' distance changes.</summary>
    private const float ZOOM_STEP = 120, ZOOM_ANGLE_STEP = 90;

    /// <summary>Seconds in which a pinch's or a level's target is reached.</summary>
    private const float MANUAL_ZOOM_STEP_DURATION = 0.1f, ADJUST_ZOOM_STEP_DURATION = 1;

    private const float Tolerance = 0.01f, LevelTolerance = 0.1f;

    private MapZoomLevelSettings _previous = zoomLevelsConfig.defaultZoomLevel, _next = zoomLevelsConfig.defaultZoomLevel;
    private float? _fingerDistance;
    private float _fieldOfView, _desiredFieldOfView, _fieldOfViewSpeed;
    private float _angle, _desiredAngle, _angleSpeed;
    private Routine? _zoomRoutine;

    public event MapCameraZoomStepDoneDelegate? OnZoomStepDone;

    public MapZoomLevelSettings currentZoomSettings { get; private set; } = zoomLevelsConfig.defaultZoomLevel;

    private bool isAtRest => MathF.Abs(_fieldOfView - _desiredFieldOfView) <= Tolerance && MathF.Abs(_angle - _desiredAngle) <= Tolerance;

    public override IEnumerator LoadData()
    {
        Enter(zoomLevelsConfig.defaultZoomLevel);
        yield break;
    }

    public void Start(float cameraFieldOfView, float cameraRotationAngle)
    {
        _fieldOfView = _desiredFieldOfView = cameraFieldOfView;
        _angle = _desiredAngle = cameraRotationAngle;
        _fingerDistance = null;
    }

    public void DoZoom(Vector2 centerPoint, float fingerDistance)
    {
        var change = (_fingerDistance ?? fingerDistance) - fingerDistance;
        _fingerDistance = fingerDistance;
        var (near, far) = change > 0 ? (currentZoomSettings, _next) : (_previous, currentZoomSettings);
        _desiredFieldOfView = Limit(_desiredFieldOfView + change * ZOOM_STEP, near.minFieldOfView, far.maxFieldOfView);
        _desiredAngle = Limit(_desiredAngle + change * ZOOM_ANGLE_STEP, near.minRotationAngle, far.maxRotationAngle);
        SetSpeeds(MANUAL_ZOOM_STEP_DURATION);
        if (_zoomRoutine is null or { IsDone: true })
            _zoomRoutine = asyncProcessor.StartRoutine(ChangeZoom(centerPoint));
    }

    public void ZoomTo(MapViewCameraZoomLevel desiredLevel, Vector2 centerPoint, MapCameraZoomAdjustedDelegate? adjustedCallback) =>
        asyncProcessor.StartRoutine(AdjustTo(desiredLevel, centerPoint, adjustedCallback));

    /// <summary>A step that changes nothing would repeat itself for ever; it ends the way like an arrival.</summary>
    private IEnumerator AdjustTo(MapViewCameraZoomLevel level, Vector2 centerPoint, MapCameraZoomAdjustedDelegate? adjustedCallback)
    {
        var settings = zoomLevelsConfig.GetZoomSettings(level);
        while (currentZoomSettings.zoomLevel != level)
        {
            var before = (_fieldOfView, _angle, currentZoomSettings);
            _desiredFieldOfView = (settings.minFieldOfView + settings.maxFieldOfView) / 2;
            _desiredAngle = (settings.minRotationAngle + settings.maxRotationAngle) / 2;
            SetSpeeds(ADJUST_ZOOM_STEP_DURATION);
            yield return ChangeZoom(centerPoint);
            if (before == (_fieldOfView, _angle, currentZoomSettings))
                break;
        }
        adjustedCallback?.Invoke();
    }

    private IEnumerator ChangeZoom(Vector2 centerPoint)
    {
        while (!isAtRest)
        {
            _fieldOfView = Approach(_fieldOfView, _desiredFieldOfView, _fieldOfViewSpeed * stage.FrameTime);
            _angle = Approach(_angle, _desiredAngle, _angleSpeed * stage.FrameTime);
            SwitchLevel();
            StayInLevel(ref _fieldOfView, ref _desiredFieldOfView, currentZoomSettings.minFieldOfView, currentZoomSettings.maxFieldOfView);
            StayInLevel(ref _angle, ref _desiredAngle, currentZoomSettings.minRotationAngle, currentZoomSettings.maxRotationAngle);
            Failsafe.Raise(OnZoomStepDone, listener => listener(centerPoint, _fieldOfView, _angle));
            yield return null;
        }
    }

    /// <summary>At most one level a frame: listeners rely on steps between neighbours.</summary>
    private void SwitchLevel()
    {
        if (_next != currentZoomSettings && HasPassed(_fieldOfView - _next.minFieldOfView, _angle - _next.minRotationAngle))
            Enter(_next);
        else if (_previous != currentZoomSettings
            && HasPassed(_previous.maxFieldOfView - _fieldOfView, _previous.maxRotationAngle - _angle))
            Enter(_previous);
    }

    /// <summary>One of both values is beyond the threshold, the other one is at least there.</summary>
    private static bool HasPassed(float fieldOfView, float angle) =>
        fieldOfView > 0 && (angle > 0 || MathF.Abs(angle) < LevelTolerance) || angle > 0 && MathF.Abs(fieldOfView) < LevelTolerance;

    private void Enter(MapZoomLevelSettings settings)
    {
        currentZoomSettings = settings;
        _previous = zoomLevelsConfig.GetPreviousZoomLevelFor(settings.zoomLevel);
        _next = zoomLevelsConfig.GetNextZoomLevelFor(settings.zoomLevel);
    }

    private void SetSpeeds(float duration)
    {
        _fieldOfViewSpeed = (_desiredFieldOfView - _fieldOfView) / duration;
        _angleSpeed = (_desiredAngle - _angle) / duration;
    }

    private static void StayInLevel(ref float value, ref float desired, float min, float max)
    {
        var limited = Limit(value, min, max);
        if (MathF.Abs(limited - value) > Tolerance)
            desired = limited;
        value = limited;
    }

    private static float Approach(float value, float desired, float step) =>
        step > 0 ? MathF.Min(value + step, desired) : step < 0 ? MathF.Max(value + step, desired) : value;

    private static float Limit(float value, float min, float max) => value < min ? min : value > max ? max : value;
}
