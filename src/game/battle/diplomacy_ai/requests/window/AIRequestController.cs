using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

public abstract class AIRequestController : BaseObject, IAIRequestController, IDisposable
{
    private readonly IAIRequestModel _model;
    private readonly INotificationsController _notifications;
    private readonly IInterpreter _interpreter;
    private readonly LazyWindow<IDiplomacyRequestView> _window;
    private Request? _request;

    protected AIRequestController(
        string address, IAIRequestModel model, IGuiWidgetLoader guiWidgetLoader, INotificationsController notifications,
        IInterpreter interpreter)
    {
        (_model, _notifications, _interpreter) = (model, notifications, interpreter);
        _window = new(guiWidgetLoader, address, Connect);
    }

    public event DiplomacyRequestShown? OnShown;
    public event DiplomacyRequestResultDelegate? OnAcceptedResult;
    public event DiplomacyRequestResultDelegate? OnRefusedResult;

    /// <summary>What the terms of the result begin with.</summary>
    protected abstract string termStem { get; }

    private Request request => _request ?? throw new InvalidOperationException("No request waits for an answer");

    public void Show(int requestCountryId, RequestResponseReceived answeredCallback, DiplomacyRequestClosed closedCallback)
    {
        if (!_model.IsRequestValid(requestCountryId))
        {
            answeredCallback();
            closedCallback();
            return;
        }
        _request = new Request(requestCountryId, answeredCallback, closedCallback);
        _window.Use(ShowView, otherwise: closedCallback.Invoke);
    }

    public void Dispose() => _window.Dispose();

    /// <summary>Lets the user give what is asked for, and ends in <see cref="ShowGiven"/> or <see cref="ShowRefused"/>.</summary>
    protected abstract void Give(int countryId);

    protected void ShowGiven(string amount = "") => FinishRequest(OnAcceptedResult, "AGREE_RESULT", amount);

    protected void ShowRefused() => FinishRequest(OnRefusedResult, "REFUSE_RESULT", amount: "");

    private void Connect(IDiplomacyRequestView view)
    {
        view.OnOfferAccepted += () => Answer(view, accepted: true);
        view.OnOfferRefused += () => Answer(view, accepted: false);
    }

    private void ShowView(IDiplomacyRequestView view)
    {
        view.SetDiplomacyPoints(_model.availableDiplomacyPoints);
        view.Show(_model.GetInfoFor(request.countryId));
        OnShown?.Invoke();
    }

    private void Answer(IDiplomacyRequestView view, bool accepted)
    {
        view.Close();
        if (!accepted || !Failsafe.Run("help for an ally", () => Give(request.countryId)))
            ShowRefused();
    }

    /// <summary>After an error in <see cref="Give"/> its dialog may still be open, and answer a second time.</summary>
    private void FinishRequest(DiplomacyRequestResultDelegate? listeners, string termEnding, string amount)
    {
        if (_request is not var (countryId, answered, closed))
            return;
        _request = null;
        Failsafe.Raise(listeners, static listener => listener());
        Failsafe.Run("the answer to a request", read =>
        {
            answered();
            ShowResult(countryId, termEnding, amount, read);
        }, closed.Invoke);
    }

    private void ShowResult(int countryId, string termEnding, string amount, Action read)
    {
        var text = _interpreter.Translate(termStem + termEnding).Fill("{0}", _model.GetCountryName(countryId)).Fill("{1}", amount);
        _notifications.Show([new NotificationUIInfo(termStem + "HEADER", text)], readNotification: null, read.Invoke);
    }

    private sealed record Request(int countryId, RequestResponseReceived answered, DiplomacyRequestClosed closed);
}
