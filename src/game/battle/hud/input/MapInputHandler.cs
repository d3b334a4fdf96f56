using System.Numerics;
using MapRoom.BattleView;

namespace MapRoom.Hud;

/// <summary>
/// Mouse input on the battle map: the left button clicks, holds and drags, and the wheel zooms at the pointer. Province handlers get
/// each event first; unhandled ones move the camera.
/// </summary>
public sealed class MapInputHandler(
    InputService input,
    IMapViewCamera camera,
    IUserCommandsHandler userCommandsHandler,
    IBattleWorldView worldView,
    ShownGround shownGround,
    ArrowsRenderer arrows,
    ReinforcementsTargetIcon targetIcon,
    PointedProvince pointedProvince,
    Screen screen,
    Stage stage)
    : BaseObject, IUpdatable, IDisposable
{
    private const float AUTO_SCROLL_MAX_SPEED = 150;

    /// <summary>How far the pointer may move, in world units, before a click becomes a drag.</summary>
    private const float DragThreshold = 0.5f;

    /// <summary>The camera's inertia is given as a distance per step at this rate.</summary>
    private const float StepsPerSecond = 60;

    /// <summary>
    /// The drag's speed is a mean over about this many seconds. A mouse may report a long way within one frame, and that frame alone would
    /// throw the map across the continent.
    /// </summary>
    private const float SpeedMemory = 0.1f;

    private readonly MapWheelZoom _wheelZoom = new(camera, stage);
    private Vector2 _lastPosition;
    private Vector3 _cameraAtTouch;
    private Vector3? _touched;
    private Vector2 _dragDistance;
    private Vector2 _autoScrollSpeed;
    private bool _autoScrollActive;
    private bool _dragActive;
    private bool _touchActive;

    /// <summary>If the press has closed that window, the map takes the rest of it as a drag.</summary>
    private bool _beganOnWindow;

    private bool canPoint => input.HasFocus && !input.IsOverInterface && !_dragActive
        && (pointedProvince.choices != null || camera.currentZoomLevel < MapViewCameraZoomLevel.X4View2DPolitical);

    public void Update(float seconds)
    {
        if (input.Wheel != 0 && !input.IsOverInterface)
            Zoom();
        if (input.WentDown(MouseButton.Left))
            Press();
        if (!_touchActive && input.IsDown(MouseButton.Left) && (_beganOnWindow || input.WentDown(MouseButton.Left)))
            TouchDown();
        else if (_touchActive && (!input.HasFocus || input.IsCaptured))
            StopInputHandling();
        else if (_touchActive && input.IsDown(MouseButton.Left))
            Move();
        else if (_touchActive)
            TouchUp();
        pointedProvince.PointAt(canPoint ? FindClickable() : null);
    }

    public void Dispose()
    {
        if (_touchActive)
            StopInputHandling();
    }

    private void Press()
    {
        _beganOnWindow = input.IsCaptured;
        var isRepeated = Vector2.Distance(input.MousePosition, _lastPosition) <= InputService.SamePlaceDistance;
        if (!isRepeated) // who repeats his choice doesn't mean the window
            targetIcon.EndConfirmation(); // the reinforcements window comes back and takes the press
    }

    private void TouchDown()
    {
        if (input.IsOverInterface || input.IsCaptured)
            return;
        _touchActive = true;
        _lastPosition = input.MousePosition;
        _cameraAtTouch = camera.currentPosition;
        _touched = FindTouched();
        if (_touched is { } point)
            userCommandsHandler.ProcessTouchAt(point);
    }

    private void TouchUp()
    {
        var hasOnlyClosedWindow = _beganOnWindow && _dragDistance.Length() <= DragThreshold;
        if (!_dragActive && !hasOnlyClosedWindow && FindClicked() is { } point)
            userCommandsHandler.ProcessTouchUpAt(point);
        StopInputHandling();
    }

    private void Move()
    {
        var delta = FindMove(_lastPosition, input.MousePosition);
        if (_dragDistance.Length() < DragThreshold)
            _dragDistance += delta;
        if (_dragDistance.Length() <= DragThreshold)
            Hold();
        else if (_dragActive || !IsDragTaken())
            DragCamera(delta);
        _lastPosition = input.MousePosition;
    }

    /// <summary>Troops that were lifted follow the mouse from now on, however little it moves.</summary>
    private void Hold()
    {
        if (FindTouched() is { } point && userCommandsHandler.ProcessHold(point))
            _dragDistance = Vector2.One;
    }

    private bool IsDragTaken() => FindGround(input.MousePosition) is not { } point || userCommandsHandler.ProcessDrag(point);

    private void DragCamera(Vector2 delta)
    {
        StopAutoScroll();
        _dragActive = true;
        var speed = GetAutoScrollSpeed(input.MousePosition - _lastPosition);
        _autoScrollSpeed = Vector2.Lerp(_autoScrollSpeed, speed, Math.Min(1, stage.FrameTime / SpeedMemory));
        if (delta != Vector2.Zero)
            camera.Drag(delta);
    }

    private Vector2 GetAutoScrollSpeed(Vector2 screenMove)
    {
        var normalizedScreenHeight = MathF.Min(screen.Width * 10 / 16f, screen.Height);
        var speed = new Vector2(screenMove.X, -screenMove.Y) * AUTO_SCROLL_MAX_SPEED
            / (normalizedScreenHeight * StepsPerSecond * stage.FrameTime);
        return speed.Length() > AUTO_SCROLL_MAX_SPEED ? Vector2.Normalize(speed) * AUTO_SCROLL_MAX_SPEED : speed;
    }

    /// <summary>A button held while zooming becomes a camera drag and no longer counts as a click.</summary>
    private void Zoom()
    {
        userCommandsHandler.CancelDrag();
        _dragActive = _touchActive;
        _dragDistance = _touchActive ? Vector2.One : Vector2.Zero;
        StopAutoScroll();
        _wheelZoom.Turn(input.Wheel, input.MousePosition);
    }

    private void StopInputHandling()
    {
        if (_dragActive && _autoScrollSpeed != Vector2.Zero)
        {
            _autoScrollActive = true;
            camera.AutoScroll(_autoScrollSpeed, () => _autoScrollActive = false);
        }
        _dragActive = false;
        _dragDistance = Vector2.Zero;
        userCommandsHandler.CancelDrag();
        _touchActive = false;
        _autoScrollSpeed = Vector2.Zero;
    }

    private void StopAutoScroll()
    {
        if (_autoScrollActive)
            camera.StopAutoScroll();
        _autoScrollActive = false;
    }

    /// <summary>Measured on the ground plane, so that the point under the pointer stays there even with a tilted camera.</summary>
    private Vector2 FindMove(Vector2 from, Vector2 to)
    {
        if (from == to || FindGround(from) is not { } start || FindGround(to) is not { } end)
            return Vector2.Zero;
        return new Vector2(end.X - start.X, end.Z - start.Z);
    }

    /// <summary>After a fling the map glides on under a resting mouse: the click means what it began on.</summary>
    private Vector3? FindClicked() =>
        camera.currentPosition == _cameraAtTouch || _dragDistance.Length() > DragThreshold ? FindTouched() : _touched;

    private Vector3? FindClickable() => FindTouched() is { } point && userCommandsHandler.IsClickAllowedAt(point) ? point : null;

    /// <summary>What stands for a province takes clicks for it, also where it floats over another one.</summary>
    private Vector3? FindTouched() => targetIcon.FindProvinceAt(input.MousePosition) ?? arrows.FindLandingAt(input.MousePosition)
        ?? worldView.FindTroopsAt(input.MousePosition) ?? shownGround.FindAt(camera.GetTouchRay(input.MousePosition));

    /// <summary>At the level of the sea, where the camera and carried troops are moved.</summary>
    private Vector3? FindGround(Vector2 screenPosition)
    {
        var ray = camera.GetTouchRay(screenPosition);
        return ray.direction.Y < 0 ? ray.PointAt(height: 0) : null;
    }
}
