namespace MapRoom.DiplomacyAi;

public sealed class DiplomacyAIOfferController : BaseObject, IDiplomacyAIOfferController, IDisposable
{
    private readonly IDiplomacyAIOfferModel _model;
    private readonly LazyWindow<IDiplomacyOfferView> _window;
    private DiplomacyAIOfferClosed? _closedCallback;
    private int _activeOfferIndex;

    public DiplomacyAIOfferController(IGuiWidgetLoader guiWidgetLoader, IDiplomacyAIOfferModel model)
    {
        _model = model;
        _window = new(guiWidgetLoader, "prefab/ui/widget/diplomacy_offer", Connect);
    }

    public event DiplomacyAIOfferShown? OnShown;
    public event DiplomacyOfferSwitched? OnOfferSwitched;
    public event DiplomacyAIOfferClosed? OnClosed;

    public void Show(DiplomacyAIOfferClosed? closedCallback)
    {
        _closedCallback = closedCallback;
        if (ValidateOrClose())
            _window.Use(ShowView, otherwise: Close);
    }

    public void Dispose() => _window.Dispose();

    private void Connect(IDiplomacyOfferView view)
    {
        view.OnOfferAccepted += () => TryAnswer(view, _model.AcceptOffer);
        view.OnOfferRefused += () => TryAnswer(view, _model.RefuseOffer);
        view.OnPreviousButtonClicked += () => SwitchTo(view, _activeOfferIndex - 1);
        view.OnNextButtonClicked += () => SwitchTo(view, _activeOfferIndex + 1);
        _model.OnDiplomacyPointsAmountChanged += view.SetDiplomacyPoints;
    }

    /// <summary>Loading the window takes frames, in which the offers may have gone.</summary>
    private void ShowView(IDiplomacyOfferView view)
    {
        if (!ValidateOrClose())
            return;
        view.SetDiplomacyPoints(_model.availableDiplomacyPoints);
        var info = ShowPage(view, index: 0);
        view.Show();
        OnShown?.Invoke(info);
    }

    /// <summary>The window has no other way out than an answer. After an error, what is left is asked again in the next turn.</summary>
    private void TryAnswer(IDiplomacyOfferView view, Action<int> answer)
    {
        if (!Failsafe.Run("the answer to an offer", () => Answer(view, answer)))
            Close();
    }

    private void Answer(IDiplomacyOfferView view, Action<int> answer)
    {
        answer(_activeOfferIndex);
        if (!ValidateOrClose())
            return;
        ShowPage(view, Math.Min(_activeOfferIndex, _model.totalOffersAmount - 1));
        view.Show(); // as a new window, so that a double click does not answer this offer too
    }

    /// <summary>A hidden button may still have the keyboard's focus.</summary>
    private void SwitchTo(IDiplomacyOfferView view, int index)
    {
        if (index < 0 || index >= _model.totalOffersAmount)
            return;
        ShowPage(view, index);
        OnOfferSwitched?.Invoke();
    }

    private IDiplomacyAIOfferInfo ShowPage(IDiplomacyOfferView view, int index)
    {
        _activeOfferIndex = index;
        var info = _model.GetInfoFor(index);
        view.FillWith(info);
        view.ShowPreviousButton(index > 0);
        view.ShowNextButton(index < _model.totalOffersAmount - 1);
        return info;
    }

    /// <summary>True while something is left to answer.</summary>
    private bool ValidateOrClose()
    {
        _model.CancelNotValidOffers();
        if (_model.totalOffersAmount > 0)
            return true;
        Close();
        return false;
    }

    private void Close()
    {
        var closedCallback = _closedCallback;
        _closedCallback = null;
        _window.view?.Close();
        Failsafe.Raise(OnClosed, static listener => listener());
        closedCallback?.Invoke();
    }
}
