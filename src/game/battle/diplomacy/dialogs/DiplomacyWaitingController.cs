namespace MapRoom.Diplomacy;

public sealed class DiplomacyWaitingController : BaseObject, IDiplomacyWaitingController, IDisposable
{
    private readonly ICountriesRepository _countries;
    private readonly LazyWindow<IDiplomacyWaitingView> _window;
    private DiplomacyWaitingFinished? _onFinished;

    public DiplomacyWaitingController(IGuiWidgetLoader guiWidgetLoader, ICountriesRepository countriesRepository)
    {
        _countries = countriesRepository;
        _window = new(guiWidgetLoader, "prefab/ui/widget/diplomacy_waiting", Connect);
    }

    public event ActionResultSoundPlayDelegate? OnPlayActionResultSound;

    public void Show(
        DiplomacyAction diplomacyAction, int fromCountryId, int toCountryId, bool accepted, DiplomacyWaitingFinished onFinished)
    {
        _onFinished = onFinished;
        var info = new DiplomacyWaitingInfo(
            diplomacyAction, _countries.GetCountryBy(fromCountryId)!, _countries.GetCountryBy(toCountryId)!, accepted);
        _window.Use(view => view.Show(info), otherwise: Finish);
    }

    public void Dispose() => _window.Dispose();

    private void Connect(IDiplomacyWaitingView view)
    {
        view.OnClosed += _ => Finish();
        view.OnPlayResultSound += success => OnPlayActionResultSound?.Invoke(success);
    }

    private void Finish()
    {
        var onFinished = _onFinished;
        _onFinished = null;
        onFinished?.Invoke();
    }

    private sealed record DiplomacyWaitingInfo(DiplomacyAction action, ICountry from, ICountry to, bool result) : IDiplomacyWaitingInfo
    {
        public Sprite? fromCountryFlag => from.GetFlag(CountryFlag.Big);

        public string fromCountryNameId => from.nameLocalizationId;

        public Sprite? toCountryFlag => to.GetFlag(CountryFlag.Big);

        public string toCountryNameId => to.nameLocalizationId;

        public string resultId => result ? "diplomacy/ID_ACCEPTED_ANSWER" : "diplomacy/ID_DECLINE_ANSWER";
    }
}
