using System.Numerics;

namespace MapRoom.Engine.Input;

/// <summary>
/// Mouse and keyboard as they stand in this frame. Hosts and tests report events; a button or key changes at most once a
/// frame, so a press and its release are both seen however fast they came.
/// </summary>
public sealed class InputService
{
    private readonly Queue<InputEvent> _events = new();
    private readonly HashSet<int> _down = [];
    private readonly HashSet<int> _changed = [];

    /// <summary>Raised when the player turns to another window (false) and when they come back.</summary>
    public event Action<bool>? FocusChanged;

    /// <summary>In pixels of the window, from its upper left corner.</summary>
    public Vector2 MousePosition { get; private set; }

    /// <summary>Notches turned in this frame, away from the player counted positive.</summary>
    public float Wheel { get; private set; }

    /// <summary>False while another window is in front: then nothing is held down.</summary>
    public bool HasFocus { get; private set; } = true;

    /// <summary>The mouse stands over a window or a control, which tells so in every frame; the world below leaves it alone.</summary>
    public bool IsOverInterface { get; set; }

    /// <summary>A modal window is open: the world below gives up the press that it was following.</summary>
    public bool IsCaptured { get; set; }

    public bool IsDown(MouseButton button) => _down.Contains(Code(button));
    public bool WentDown(MouseButton button) => IsDown(button) && _changed.Contains(Code(button));

    public bool IsDown(Key key) => _down.Contains((int)key);
    public bool WentDown(Key key) => IsDown(key) && _changed.Contains((int)key);

    public void Move(Vector2 position) => _events.Enqueue(new InputEvent(InputEventKind.Move, 0, position, 0));

    public void Change(MouseButton button, bool isDown, Vector2 position) =>
        _events.Enqueue(new InputEvent(isDown ? InputEventKind.Press : InputEventKind.Release, Code(button), position, 0));

    public void Change(Key key, bool isDown) =>
        _events.Enqueue(new InputEvent(isDown ? InputEventKind.Press : InputEventKind.Release, (int)key, null, 0));

    public void Turn(float notches) => _events.Enqueue(new InputEvent(InputEventKind.Wheel, 0, null, notches));

    public void Focus(bool hasFocus)
    {
        HasFocus = hasFocus;
        if (!hasFocus)
            ReleaseAll();
        FocusChanged?.Invoke(hasFocus);
    }

    /// <summary>Takes in what has happened since the last frame, up to the second change of one button or key.</summary>
    public void BeginFrame()
    {
        _changed.Clear();
        Wheel = 0;
        while (_events.TryPeek(out var next) && !(next.IsChange && _changed.Contains(next.Code)))
            Apply(_events.Dequeue());
    }

    private void Apply(InputEvent happened)
    {
        MousePosition = happened.Position ?? MousePosition;
        Wheel += happened.Notches;
        var isNews = happened.Kind switch
        {
            InputEventKind.Press => _down.Add(happened.Code),
            InputEventKind.Release => _down.Remove(happened.Code),
            _ => false,
        };
        if (isNews)
            _changed.Add(happened.Code);
    }

    private void ReleaseAll()
    {
        foreach (var code in _down)
            _events.Enqueue(new InputEvent(InputEventKind.Release, code, null, 0));
    }

    /// <summary>Mouse buttons stand below zero, keys above it.</summary>
    private static int Code(MouseButton button) => -1 - (int)button;
}
