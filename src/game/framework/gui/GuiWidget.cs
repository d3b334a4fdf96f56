using System.Drawing;

namespace MapRoom.Framework;

/// <summary>Base of every window. It comes into being hidden; its own show operation opens it.</summary>
public abstract class GuiWidget : View, IGuiWidget, IDisposable
{
    private GuiWidgetDestroyedDelegate? _destroyed;

    public event GuiWidgetOpenedDelegate? OnOpened;
    public event GuiWidgetClosedDelegate? OnClosed;

    /// <summary>Only the engine and the loader listen; the name belongs to the component's own hook.</summary>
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

    // Settings of the template's root.
    protected bool fadeBackgroundWhenOpened { get; set; } = true;
    protected bool showInSingleMode { get; set; }
    protected bool closeWhenTapBackground { get; set; }
    protected BackButtonEventHandler whenBackButtonPressed { get; set; }

    public void Open()
    {
        OnOpened?.Invoke(this);
        BecameVisible();
    }

    public virtual void Close()
    {
        OnClosed?.Invoke(this);
        BecameInvisible();
    }

    public virtual void Dispose() => Node.Destroy();

    public virtual void ShowContent()
    {
    }

    public virtual void HideContent()
    {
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

    public virtual IGuiControlsUnlock? AllowInputOnlyFor(string controlPath) => null;

    public virtual Rectangle? GetGuiElementRectAt(string controlPath) => null;

    /// <summary>Loads what the window needs before its first showing; it must call back.</summary>
    public virtual void DoAsyncInitialization(IAssetsContainer assetsContainer, Action completedCallback) => completedCallback();

    protected virtual void BecameVisible()
    {
    }

    protected virtual void BecameInvisible()
    {
    }

    protected override void OnDestroyed() => _destroyed?.Invoke(this);
}
