using System.Numerics;

namespace MapRoom.BattleView;

public sealed partial class MapViewCamera : AsyncDataInitializer, IMapViewCamera, IDisposable
{
    private const float FROM_TERRAIN_TO_CAMERA_DISTANCE = 7.5f;

    /// <summary>How far the camera may look beyond the map's north and south edge.</summary>
    private const float EdgeSlack = 1;

    /// <summary>The share of the screen that the unit bar covers from below. The map's south edge can be moved out from under it.</summary>
    private const float CoveredShare = 136 / 720f;

    /// <summary>A glide loses 0.2 of its speed in a sixtieth of a second, however many frames the screen shows.</summary>
    private const float SlowDownASecond = 0.2f * 60, SlowestGlide = 0.1f;

    private readonly Camera _camera;
    private readonly IMapTerrain _mapTerrain;
    private readonly IMapViewCameraZoomRoutine _zoomRoutine;
    private readonly IAsyncProcessor _asyncProcessor;
    private readonly Stage _stage;
    private (float West, float East, float South, float North)? _scrollRect;
    private Routine? _scrollingRoutine;

    public MapViewCamera(
        Camera camera, IMapTerrain mapTerrain, IMapViewCameraZoomRoutine zoomRoutine, IAsyncProcessor asyncProcessor, Stage stage)
    {
        (_camera, _mapTerrain, _zoomRoutine, _asyncProcessor, _stage) = (camera, mapTerrain, zoomRoutine, asyncProcessor, stage);
        camera.Screen.SizeChanged += KeepInBounds;
    }

    public event MapCameraZoomChangedDelegate? OnCameraZoomChanged;
    public event MapCameraPositionChangedDelegate? OnCameraPositionChanged;

    public Vector3 currentPosition => _camera.Position;
    public float distanceToMap => _camera.Position.Y;
    public float rotationAngle { get; private set; }
    public MapViewCameraZoomLevel currentZoomLevel => _zoomRoutine.currentZoomSettings.zoomLevel;

    /// <summary>The zoom routine has loaded before: it was created as this one's service.</summary>
    public override IEnumerator LoadData()
    {
        var settings = _zoomRoutine.currentZoomSettings;
        _camera.Position = new Vector3(0, FROM_TERRAIN_TO_CAMERA_DISTANCE, 0);
        Tilt((settings.minRotationAngle + settings.maxRotationAngle) / 2);
        _camera.FieldOfView = (settings.minFieldOfView + settings.maxFieldOfView) / 2;
        _zoomRoutine.OnZoomStepDone += ZoomLevelChanged;
        yield break;
    }

    public void Dispose() => _camera.Screen.SizeChanged -= KeepInBounds;

    public bool PointVisible(Vector3 position, float screenRectOffset)
    {
        var point = _camera.ToScreen(position);
        return point.X >= screenRectOffset && point.X <= _camera.Screen.Width - screenRectOffset
            && point.Y >= screenRectOffset && point.Y <= _camera.Screen.Height - screenRectOffset;
    }

    public MapRay GetTouchRay(Vector2 screenPosition)
    {
        var viewport = ToViewport(screenPosition);
        return new MapRay(_camera.Position, _camera.DirectionThrough(viewport.X, viewport.Y));
    }

    public Vector3 ConvertToWorldPositionAt(float desiredDistance, Vector3 sourcePoint)
    {
        var viewport = ToViewport(_camera.ToScreen(sourcePoint));
        return _camera.PointAtDepth(viewport.X, viewport.Y, desiredDistance);
    }

    public Vector3 GetWorldPointAtScreenViewport(float viewportX, float viewportY) =>
        _camera.PointOnGround(viewportX, viewportY) ?? _camera.PointAtDepth(viewportX, viewportY, FROM_TERRAIN_TO_CAMERA_DISTANCE);

    public void MoveTo(Vector3 position) => _camera.Position = FindPositionFor(position);

    public IMapViewCameraMoveController MoveTo(Vector3 position, float duration, float delay)
    {
        var move = ValueTween.Of(() => _camera.Position, Place, FindPositionFor(position), duration);
        var controller = new MapViewCameraMoveController(new Sequence(new Pause(delay), move));
        _asyncProcessor.StartTween(controller.moveTween);
        return controller;
    }

    public void Drag(Vector2 deltas) => CenterAt(_camera.Position.X - deltas.X, _camera.Position.Z - deltas.Y);

    public void AutoScroll(Vector2 scrollSpeed, MapScrollFinishedDelegate? finishedCallback)
    {
        if (_scrollingRoutine is null or { IsDone: true })
            _scrollingRoutine = _asyncProcessor.StartRoutine(Glide(scrollSpeed, finishedCallback));
    }

    public void StopAutoScroll()
    {
        if (_scrollingRoutine != null)
            _asyncProcessor.StopRoutine(_scrollingRoutine);
        _scrollingRoutine = null;
    }

    public void PrepareForZoom() => _zoomRoutine.Start(_camera.FieldOfView, rotationAngle);

    public void ZoomIn(Vector2 centerPoint, float fingerDistance) => _zoomRoutine.DoZoom(centerPoint, fingerDistance);

    public void ZoomOut(Vector2 centerPoint, float fingerDistance) => _zoomRoutine.DoZoom(centerPoint, fingerDistance);

    public void SetZoomLevel(MapViewCameraZoomLevel desiredLevel, MapCameraZoomAdjustedDelegate? adjustedCallback)
    {
        PrepareForZoom();
        _zoomRoutine.ZoomTo(desiredLevel, new Vector2(_camera.Screen.Width, _camera.Screen.Height) / 2, adjustedCallback);
    }

    /// <summary>What lies below the zoom's centre stays there, as far as the bounds allow: the view grows around the pointer.</summary>
    private void ZoomLevelChanged(Vector2 centerPoint, float cameraFieldOfView, float cameraRotation)
    {
        var viewport = ToViewport(centerPoint);
        var before = GetWorldPointAtScreenViewport(viewport.X, viewport.Y);
        _camera.FieldOfView = cameraFieldOfView;
        Tilt(cameraRotation);
        UpdateBounds();
        var after = GetWorldPointAtScreenViewport(viewport.X, viewport.Y);
        Drag(new Vector2(after.X - before.X, after.Z - before.Z));
        OnCameraZoomChanged?.Invoke(currentZoomLevel, cameraFieldOfView, cameraRotation);
    }

    private void Tilt(float angle)
    {
        rotationAngle = angle;
        _camera.Pitch = _zoomRoutine.currentZoomSettings.GetPitch(angle);
    }

    private IEnumerator Glide(Vector2 speed, MapScrollFinishedDelegate? finishedCallback)
    {
        while (MathF.Abs(speed.X) > SlowestGlide || MathF.Abs(speed.Y) > SlowestGlide)
        {
            Drag(speed * _stage.FrameTime);
            var loss = SlowDownASecond * _stage.FrameTime;
            speed = new Vector2(Slow(speed.X, loss), Slow(speed.Y, loss));
            yield return null;
        }
        _scrollingRoutine = null;
        finishedCallback?.Invoke();
    }

    private static float Slow(float speed, float loss) => MathF.Abs(speed) < loss ? 0 : speed - loss * MathF.Sign(speed);

    private void CenterAt(float x, float z) => Place(Limit(new Vector3(x, 0, z)));

    private void Place(Vector3 position)
    {
        _camera.Position = position;
        OnCameraPositionChanged?.Invoke();
    }

    private void KeepInBounds()
    {
        UpdateBounds();
        Drag(Vector2.Zero);
    }

    /// <summary>Where the camera must be to see a place in the middle of the screen.</summary>
    private Vector3 FindPositionFor(Vector3 target)
    {
        var sight = _camera.DirectionThrough(0.5f, 0.5f);
        return Limit(target + sight * ((_camera.Position.Y - target.Y) / sight.Y));
    }

    private Vector3 Limit(Vector3 position)
    {
        if (_scrollRect == null)
            UpdateBounds();
        var (west, east, south, north) = _scrollRect!.Value;
        return new Vector3(Limit(position.X, west, east), _camera.Position.Y, Limit(position.Z, south, north));
    }

    /// <summary>A view larger than the map stays in its middle.</summary>
    private static float Limit(float value, float min, float max) => min < max ? Math.Clamp(value, min, max) : (min + max) / 2;

    private void UpdateBounds()
    {
        var map = _mapTerrain.world2DSize;
        var place = _camera.Position;
        var near = _camera.PointOnGround(0, 0);
        var far = _camera.PointOnGround(1, 1);
        var width = (far ?? Vector3.Zero).X - (near ?? Vector3.Zero).X;
        var sideways = MathF.Max(0, (map.X - width) / 2);
        var free = MathF.Max((near?.Z ?? place.Z) + EdgeSlack, _camera.PointOnGround(0, CoveredShare)?.Z ?? place.Z);
        var south = -map.Y / 2 - (free - place.Z);
        var north = map.Y / 2 - (far?.Z - place.Z ?? 0);
        _scrollRect = (-sideways, sideways, south, north + EdgeSlack);
    }

    private Vector2 ToViewport(Vector2 screenPoint) =>
        new(screenPoint.X / _camera.Screen.Width, 1 - screenPoint.Y / _camera.Screen.Height);
}
