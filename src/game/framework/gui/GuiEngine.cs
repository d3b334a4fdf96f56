using System.Drawing;

namespace MapRoom.Framework;

/// <summary>
/// The stack of open windows. It is a component because it polls the back key. Its dialogs are created lazily, since they need
/// services that are bound after it.
/// </summary>
public sealed class GuiEngine : BaseBehaviour, IGuiEngine, IUpdatable
{
    private const string FadingTemplate = "prefabs/ui/widget/background_fading";
    private readonly List<IGuiWidget> _openedWidgets = [];
    private readonly DisplayGroup _windows = new();
    private GuiScreen _screen = null!;
    private InputService _input = null!;
    private ViewTemplates _templates = null!;
    private BuiltInDialogs _dialogs = null!;
    private GuiBackgroundFading _fading = null!;
    private bool _backButtonProcessUnlock = true;

    public event TopMostGuiWidgetChangedDelegate? OnTopMostWidgetChanged;

    public IGuiWidget? topMostWidget => _openedWidgets.LastOrDefault();

    public bool holdsReplay => _openedWidgets.Exists(static widget => ((GuiWidget)widget).holdsReplay);

    [Inject]
    public void Construct(GuiScreen screen, ViewTemplates templates, InputService input)
    {
        _screen = screen;
        _input = input;
        _templates = templates;
        _dialogs = new BuiltInDialogs(this, templates);
        screen.Root.Widgets.Add(_windows);
        _fading = templates.Get(FadingTemplate).Create<GuiBackgroundFading>(Node);
        _windows.Widgets.Add(_fading.Root);
        _fading.OnTouched += CloseByBackground;
        _fading.OnPressed += LeaveDragToMap;
        _fading.Hide();
    }

    public void ShowMessageDialog(
        string message, bool localizeMessage, MessageDialogClosedDelegate? closedCallback = null, params string[] parameters) =>
        _dialogs.message.ShowWith(message, localizeMessage, parameters, closedCallback);

    public void ShowQuestionDialog(
        string question, bool localizeQuestion, QuestionDialogClosedDelegate? closedCallback, params string[] parameters) =>
        _dialogs.question.ShowWith(question, localizeQuestion, parameters, closedCallback);

    public void ShowWaitDialog(string message, bool localizeMessage) => _dialogs.wait.Show(message, localizeMessage);

    public void HideWaitDialog() => _dialogs.wait.Close();

    public void DropDialogs()
    {
        _dialogs.Dispose();
        _dialogs = new BuiltInDialogs(this, _templates);
    }

    public T RegisterWidget<T>(Template template) where T : GuiWidget
    {
        var widget = template.Create<T>(Node);
        _windows.Widgets.Insert(0, widget.layer);
        widget.OnOpened += OnOpened;
        widget.OnClosed += OnClosed;
        ((IGuiWidget)widget).OnDestroyed += OnWidgetDestroyed;
        return widget;
    }

    public IGuiControlsUnlock AllowInputOnlyFor(string controlPath)
    {
        _windows.TakesInput = false;
        var (widget, rest) = Find(controlPath);
        return new UnlockGuiEngineInput(_windows, widget?.AllowInputOnlyFor(rest));
    }

    public Rectangle? GetGuiElementRectAt(string controlPath)
    {
        var (widget, rest) = Find(controlPath);
        return widget?.GetGuiElementRectAt(rest);
    }

    public void AllowBackButtonProcess(bool allow) => _backButtonProcessUnlock = allow;

    public void Update(float seconds)
    {
        _screen.Keyboard.Update(seconds);
        if (!_backButtonProcessUnlock || !_input.WentDown(Key.Escape) || topMostWidget is not { } top)
            return;
        if (top.backButtonEventHandler == BackButtonEventHandler.CloseWidget)
            top.Close();
        else if (top.backButtonEventHandler == BackButtonEventHandler.Custom)
            top.ProcessBackButtonPressedEvent();
    }

    private void OnOpened(IGuiWidget widget)
    {
        _openedWidgets.Remove(widget);
        topMostWidget?.MoveBackground();
        if (widget.singleModeWidget)
            ForEachShown(static shown => shown.HideContent());
        _openedWidgets.Add(widget);
        ((GuiWidget)widget).isOpen = true;
        widget.MoveForeground();
        Cover();
        TellTopMost((GuiWidget)widget);
    }

    private void OnClosed(IGuiWidget widget)
    {
        if (widget != topMostWidget)
        {
            LeaveFromBelow(widget);
            return;
        }
        widget.MoveBackground();
        Remove(widget);
        if (topMostWidget is { } next)
            Uncover(next, widget.singleModeWidget);
        TellTopMost((GuiWidget)widget);
    }

    /// <summary>Logs the top window, so that the log shows the path to an error.</summary>
    private void TellTopMost(GuiWidget changed)
    {
        _screen.CancelInput();
        if (changed.isModal || changed.fillsScreen) // a panel beside the map leaves the second click on a province alone
            _input.WaitUntilSeen((topMostWidget as GuiWidget)?.secondsToSee ?? InputService.SecondsToSee);
        Log.Line($"Window {topMostWidget?.GetType().Name ?? "none"}");
        Failsafe.Raise(OnTopMostWidgetChanged, static listener => listener());
    }

    private void Uncover(IGuiWidget widget, bool wasHidden)
    {
        if (wasHidden)
            ForEachShown(static shown => shown.ShowContent());
        widget.MoveForeground();
    }

    private void LeaveFromBelow(IGuiWidget widget)
    {
        if (!widget.closesBelowOthers)
            throw new GuiException(
                $"Attempts to close the widget of type {widget.GetType().Name} but the top most is widget of type {topMostWidget}");
        Remove(widget);
    }

    private void OnWidgetDestroyed(IGuiWidget widget)
    {
        widget.OnOpened -= OnOpened;
        widget.OnClosed -= OnClosed;
        widget.OnDestroyed -= OnWidgetDestroyed;
        Remove(widget);
    }

    private void Remove(IGuiWidget widget)
    {
        _openedWidgets.Remove(widget);
        ((GuiWidget)widget).isOpen = false;
        ((GuiWidget)widget).layer.IsShut = true;
        Cover();
    }

    /// <summary>Dims and shuts what lies below the topmost window that asks for it, after every change of the stack.</summary>
    private void Cover()
    {
        if (_openedWidgets.FindLast(NeedsFading) is GuiWidget dimming)
            _fading.ShowBehind(dimming);
        else
            _fading.Hide();
        var modalIndex = _openedWidgets.FindLastIndex(static widget => ((GuiWidget)widget).isModal);
        for (var i = 0; i < _openedWidgets.Count; i++)
            ((GuiWidget)_openedWidgets[i]).layer.IsShut = i < modalIndex;
        _input.IsCaptured = modalIndex >= 0;
    }

    private void CloseByBackground()
    {
        if (topMostWidget is { supportBackgroundClose: true } top)
            top.Close();
    }

    private void LeaveDragToMap()
    {
        if (topMostWidget is GuiWidget { leavesDragsToMap: true } top)
            top.Close();
    }

    /// <summary>From the top down to the first window that shows alone.</summary>
    private void ForEachShown(Action<IGuiWidget> change)
    {
        for (var i = _openedWidgets.Count - 1; i >= 0; i--)
        {
            change(_openedWidgets[i]);
            if (_openedWidgets[i].singleModeWidget)
                return;
        }
    }

    private (IGuiWidget? Widget, string Path) Find(string controlPath)
    {
        var names = controlPath.Split('/', 2);
        return (_openedWidgets.Find(widget => widget.GetType().Name == names[0]), names.Length > 1 ? names[1] : "");
    }

    private static bool NeedsFading(IGuiWidget widget) => widget.requireBackgroundFade || widget.supportBackgroundClose;
}
