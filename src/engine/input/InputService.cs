using System.Numerics;
using MapRoom.Engine.Logging;

namespace MapRoom.Engine.Input;

/// <summary>
/// The mouse and keyboard state of this frame. Events are queued and a button or key changes at most once per frame, so that a fast
/// press and its release are both seen.
/// </summary>
public sealed class InputService
{
    /// <summary>The longest pause within a double click.</summary>
    public const float DoubleClickSeconds = 0.25f;

    /// <summary>Longer than the pause within most double clicks, and shorter than that between four clicks a second.</summary>
    public const float SecondsToSee = 0.1f;

    /// <summary>Whoever clicks in a hurry needs as long to see something new and to stop.</summary>
    public const float SecondsToStop = 0.5f;

    /// <summary>In pixels. The hand is never quite still between two clicks.</summary>
    public const float SamePlaceDistance = 8;

    private readonly Queue<InputEvent> _events = new();
    private readonly HashSet<int> _down = [];
    private readonly HashSet<int> _changed = [];
    private readonly List<char> _typed = [];
    private readonly WholeFrames _sinceClick = new(), _sinceChange = new();
    private int _clicksTotal;
    private float _secondsNeeded;
    private Vector2 _lastPress;

    /// <summary>Raised when the window loses (false) or regains the focus.</summary>
    public event Action<bool>? FocusChanged;

    /// <summary>The mouse was moved, pressed or turned. Raised before the GUI and the world hear of it.</summary>
    public event Action? MouseUsed;

    /// <summary>In pixels of the window, from its upper left corner.</summary>
    public Vector2 MousePosition { get; private set; }

    /// <summary>Notches turned in this frame, away from the player counted positive.</summary>
    public float Wheel { get; private set; }

    /// <summary>The click that was applied last. It is timed when it arrives, however many frames it then waits in the queue.</summary>
    public Click LastClick { get; private set; }

    /// <summary>The characters typed in this frame, as the keyboard layout gives them; Backspace is among them.</summary>
    public IReadOnlyList<char> Typed => _typed;

    /// <summary>False while another window is in front: then nothing is held down.</summary>
    public bool HasFocus { get; private set; } = true;

    /// <summary>Set every frame by the GUI; while it is true the world ignores the mouse.</summary>
    public bool IsOverInterface { get; set; }

    /// <summary>A modal window is open: the world below gives up the press that it was following.</summary>
    public bool IsCaptured { get; set; }

    public bool IsDown(MouseButton button) => _down.Contains(Code(button));
    public bool WentDown(MouseButton button) => IsDown(button) && _changed.Contains(Code(button));

    public bool IsDown(Key key) => _down.Contains((int)key);
    public bool WentDown(Key key) => IsDown(key) && _changed.Contains((int)key);

    public void Move(Vector2 position) => _events.Enqueue(new InputEvent(InputEventKind.Move, Code: 0, position, Notches: 0));

    public void Change(MouseButton button, bool isDown, Vector2 position)
    {
        var click = button == MouseButton.Left && !isDown ? CountClick() : (Click?)null;
        _events.Enqueue(new InputEvent(isDown ? InputEventKind.Press : InputEventKind.Release, Code(button), position, Notches: 0, click));
    }

    public void Change(Key key, bool isDown) =>
        _events.Enqueue(new InputEvent(isDown ? InputEventKind.Press : InputEventKind.Release, (int)key, Position: null, Notches: 0));

    public void Type(char character) => _events.Enqueue(new InputEvent(InputEventKind.Character, character, Position: null, Notches: 0));

    public void Turn(float notches) => _events.Enqueue(new InputEvent(InputEventKind.Wheel, Code: 0, Position: null, notches));

    public void Focus(bool hasFocus)
    {
        HasFocus = hasFocus;
        if (!hasFocus)
            ReleaseAll();
        Failsafe.Raise(FocusChanged, listener => listener(hasFocus));
    }

    /// <summary>
    /// Something else lies under the mouse now. A press counts only for what has been visible for a moment; half of it is enough in a new
    /// place, because that press was aimed. The press of this very frame was made before; only what asks for no more than the usual moment
    /// takes it, such as a window that came back for it.
    /// </summary>
    public void WaitUntilSeen(float seconds)
    {
        _secondsNeeded = seconds;
        _sinceChange.Restart();
        if (seconds > SecondsToSee && WentDown(MouseButton.Left))
            _down.Remove(Code(MouseButton.Left));
    }

    /// <summary>Applies queued events, stopping before the second change of any button or key.</summary>
    public void BeginFrame(float seconds = 0)
    {
        _sinceClick.BeginFrame(seconds);
        _sinceChange.BeginFrame(seconds);
        _changed.Clear();
        _typed.Clear();
        Wheel = 0;
        var lastPosition = MousePosition;
        while (_events.TryPeek(out var next) && !MustWait(next))
            Apply(_events.Dequeue());
        if (MousePosition != lastPosition || Wheel != 0 || WentDown(MouseButton.Left))
            Failsafe.Raise(MouseUsed, static listener => listener());
    }

    private Click CountClick()
    {
        var click = new Click(++_clicksTotal, _sinceClick.Seconds);
        _sinceClick.Restart();
        return click;
    }

    /// <summary>In a slow frame the mouse has moved on after a click, which still has to be seen where it was made.</summary>
    private bool MustWait(InputEvent next) => next.Kind switch
    {
        InputEventKind.Press or InputEventKind.Release => _changed.Contains(next.Code),
        InputEventKind.Move => _changed.Contains(Code(MouseButton.Left)),
        _ => false,
    };

    private void Apply(InputEvent happened)
    {
        MousePosition = happened.Position ?? MousePosition;
        LastClick = happened.Click ?? LastClick;
        Wheel += happened.Notches;
        if (happened.Kind == InputEventKind.Character)
            _typed.Add((char)happened.Code);
        var isNews = happened.Kind switch
        {
            InputEventKind.Press => Counts(happened) && _down.Add(happened.Code),
            InputEventKind.Release => _down.Remove(happened.Code),
            _ => false,
        };
        if (isNews)
            _changed.Add(happened.Code);
    }

    private bool Counts(InputEvent press)
    {
        if (press.Code != Code(MouseButton.Left))
            return true;
        var isSamePlace = Vector2.Distance(MousePosition, _lastPress) <= SamePlaceDistance;
        _lastPress = MousePosition;
        return _sinceChange.Seconds >= (isSamePlace ? _secondsNeeded : _secondsNeeded / 2);
    }

    private void ReleaseAll()
    {
        foreach (var code in _down)
            _events.Enqueue(new InputEvent(InputEventKind.Release, code, Position: null, Notches: 0));
    }

    /// <summary>Mouse buttons are negative, keys positive.</summary>
    private static int Code(MouseButton button) => -1 - (int)button;
}
