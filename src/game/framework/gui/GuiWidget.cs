using System.Drawing;
using Myra.Graphics2D.UI;
using Vector2 = Microsoft.Xna.Framework.Vector2;

namespace MapRoom.Framework;

/// <summary>Base of every window. It is created hidden; its own Show method opens it.</summary>
public abstract class GuiWidget : View, IGuiWidget, IDisposable
{
    private const float OpenSeconds = 0.16f, CloseSeconds = 0.11f, SmallScale = 0.97f;

    // Settings of the template's root.
    private bool fadeBackgroundWhenOpened = true;
    private bool showInSingleMode = false;
    private bool closeWhenTapBackground = false;
    private BackButtonEventHandler whenBackButtonPressed = BackButtonEventHandler.Ignore;
    internal float secondsToSee = InputService.SecondsToSee; // before a press counts; more where it cannot be taken back

    private GuiWidgetDestroyedDelegate? _destroyed;
    private Tween? _motion;
    private float _shown;

    public event GuiWidgetOpenedDelegate? OnOpened;
    public event GuiWidgetClosedDelegate? OnClosed;

    /// <summary>Implemented explicitly, because the name clashes with the component's hook.</summary>
    event GuiWidgetDestroyedDelegate IGuiWidget.OnDestroyed
    {
        add => _destroyed += value;
        remove => _destroyed -= value;
    }

    public bool requireBackgroundFade => fadeBackgroundWhenOpened;
    public bool singleModeWidget => showInSingleMode;
    public bool supportBackgroundClose => closeWhenTapBackground;
    public BackButtonEventHandler backButtonEventHandler => whenBackButtonPressed;
    public int guiHierarchyPosition => Node.SiblingIndex;
    public virtual bool closesBelowOthers => false;

    /// <summary>While it is open, neither older windows nor the map take focus, keys or clicks.</summary>
    public virtual bool isModal => requireBackgroundFade || supportBackgroundClose;

    /// <summary>A press beside it closes it at once, so that the map can take the rest of that press as a drag.</summary>
    public virtual bool leavesDragsToMap => false;

    /// <summary>The player has to finish here first: the replay opens no window while this one is open.</summary>
    public virtual bool holdsReplay => false;

    /// <summary>On the engine's stack, though perhaps covered.</summary>
    public bool isOpen { get; internal set; }

    /// <summary>The whole screen above the older windows; the window's root lies inside it.</summary>
    internal DisplayGroup layer { get; } = new() { Visible = false, TakesInput = false };

    internal bool fillsScreen => Root.HorizontalAlignment == HorizontalAlignment.Stretch;

    /// <summary>Opens the window on top of all others; one that is open already only moves there.</summary>
    public void Open()
    {
        ShowContent();
        Show(0);
        Move(shown: 1, OpenSeconds);
        Node.SiblingIndex = int.MaxValue;
        layer.BringToFront();
        OnOpened?.Invoke(this);
        BecameVisible();
    }

    public virtual void Close()
    {
        if (!isOpen)
            return;
        HideContent();
        Move(shown: 0, CloseSeconds).Then(() => layer.Visible = false);
        Node.SiblingIndex = 0;
        OnClosed?.Invoke(this);
        BecameInvisible();
    }

    public virtual void Dispose() => Node.Destroy();

    public virtual void ShowContent()
    {
        _motion?.Kill();
        layer.TakesInput = layer.Visible = true;
        Show(1);
    }

    /// <summary>From now on it takes no input, but it can be seen until the window above it has come up.</summary>
    public virtual void HideContent()
    {
        layer.TakesInput = false;
        _motion?.Kill();
        _motion = StartTween(new Pause(OpenSeconds)).Then(() => layer.Visible = false);
    }

    public virtual void ProcessBackButtonPressedEvent()
    {
    }

    public virtual void MoveForeground()
    {
    }

    public virtual void MoveBackground()
    {
    }

    public virtual IGuiControlsUnlock? AllowInputOnlyFor(string controlPath) =>
        ControlPath.Find(layer, controlPath) is { } control ? new RestoreControlInputState(control) : null;

    public virtual Rectangle? GetGuiElementRectAt(string controlPath) =>
        controlPath != "" && ControlPath.Find(Root, controlPath) is { } control && ControlPath.IsShown(control)
            ? ControlPath.BoundsOf(control)
            : null;

    /// <summary>Loads what the window needs before its first showing; it must call back.</summary>
    public virtual void DoAsyncInitialization(IAssetsContainer assetsContainer, Action completedCallback) => completedCallback();

    /// <summary>A plate with the id "close" needs no field and no handler of its own.</summary>
    protected virtual void CloseButtonClicked() => Close();

    protected virtual void BecameVisible()
    {
    }

    protected virtual void BecameInvisible()
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        layer.Widgets.Add(Root);
        if (ControlPath.Find(Root, "close") is Plate close)
            close.Click += (_, _) => CloseButtonClicked();
        Show(0);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        layer.RemoveFromParent();
        _destroyed?.Invoke(this);
    }

    private Tween Move(float shown, float seconds)
    {
        _motion?.Kill();
        return _motion = StartTween(ValueTween.Of(() => _shown, Show, shown, seconds * Math.Abs(shown - _shown)));
    }

    private void Show(float shown)
    {
        _shown = shown;
        layer.Opacity = shown;
        layer.Scale = fillsScreen ? Vector2.One : new Vector2(SmallScale + (1 - SmallScale) * shown);
    }
}
