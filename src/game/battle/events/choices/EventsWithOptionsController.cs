using MapRoom.Playback;

namespace MapRoom.Events;

public sealed class EventsWithOptionsController : BaseObject, IEventsWithOptionsController, IDisposable
{
    private readonly INotificationsController _notificationsController;
    private readonly IEventWithOptionsModel _model;
    private readonly LazyWindow<IEventWithOptionsView> _window;
    private EventWithOptionsClosed? _closedDelegate;

    public EventsWithOptionsController(
        IGuiWidgetLoader guiWidgetLoader, INotificationsController notificationsController, IEventWithOptionsModel model)
    {
        (_notificationsController, _model) = (notificationsController, model);
        _window = new LazyWindow<IEventWithOptionsView>(
            guiWidgetLoader, "prefab/ui/widget/events_with_options", view => view.OnOptionChosen += OptionChosen);
    }

    public event EventWithOptionsShown? OnShown;
    public event EventWithOptionsShown? OnOptionChosen;

    public void Show(IEventInfo eventInfo, EventWithOptionsClosed? closedDelegate)
    {
        _closedDelegate = closedDelegate;
        _model.SetEventInfo(eventInfo);
        _window.Use(view =>
        {
            view.Show(eventInfo);
            OnShown?.Invoke();
        }, otherwise: Finish);
    }

    public void Dispose() => _window.Dispose();

    private void OptionChosen(int optionNumber)
    {
        Failsafe.Run("the choice in an event", read =>
            _notificationsController.Show([_model.ApplyOption(optionNumber)], readNotification: null, read.Invoke), Finish);
        OnOptionChosen?.Invoke();
    }

    private void Finish()
    {
        var closed = _closedDelegate;
        _closedDelegate = null;
        closed?.Invoke();
    }
}
