namespace MapRoom.Diplomacy;

public sealed class DiplomacyController : BaseObject, IDiplomacyController, IDisposable
{
    private const int NoCountry = UserDiplomacyInfoProvider.NoCountry;

    private readonly IDiplomacyModel _model;
    private readonly Dictionary<DiplomacyAction, IDiplomacyAction> _actions;
    private readonly LazyWindow<IDiplomacyView> _window;

    public DiplomacyController(IGuiWidgetLoader guiWidgetLoader, IDiplomacyModel model, IReadOnlyList<IDiplomacyAction> diplomacyActions)
    {
        _model = model;
        _actions = diplomacyActions.ToDictionary(action => action.type);
        _window = new(guiWidgetLoader, "prefab/ui/widget/diplomacy", Connect);
    }

    public event SoundPlayDelegate? OnTabClickSoundPlay;
    public event SoundPlayDelegate? OnCountryClickSoundPlay;
    public event SoundPlayDelegate? OnDiplomacyOpenedSoundPlay;
    public event SoundPlayDelegate? OnCountryFlagClickedSoundPlay;
    public event DiplomacyActionSuccessfullyPerformed? OnDiplomacyActionPerformed;
    public event RefusedDiplomacyActionDelegate? OnDiplomacyActionRefused;
    public event SelectedCountryChanged? OnCountryInfoRequested;

    private IDiplomacyView view => _window.view!;

    public void Show() => _window.Use(_ =>
    {
        _model.UpdatePlayersRatings();
        ShowResources();
        view.SetDiplomacyPoints(_model.currentDiplomacyPoints, _model.maxDiplomacyPoints);
        SelectTab(DiplomacyInfoType.All, NoCountry);
        view.Show();
        OnDiplomacyOpenedSoundPlay?.Invoke();
    });

    public void Dispose() => _window.Dispose();

    private void Connect(IDiplomacyView loaded)
    {
        loaded.OnSelectedDiplomacyTabChanged += TabClicked;
        loaded.OnSelectedCountryChanged += CountryClicked;
        loaded.OnSelectedCountryClick += ShowCountryInfo;
        loaded.OnApllyAction += ApplyAction;
        loaded.OnBuyMoreResources += _model.BuyMoreResources;
        loaded.SetSelfCountryFlag(_model.ownerCountryFlag);
        _model.OnResourcesAmountChanged += loaded.SetResourcesAmount;
        _model.OnDiplomacyPointsAmountChanged += loaded.SetDiplomacyPoints;
        foreach (var action in _actions.Values)
            Follow(action);
    }

    private void Follow(IDiplomacyAction action)
    {
        action.OnUpdateView += () => SelectTab(view.selectedTabType, view.selectedCountryId);
        action.OnUpdateActions += () => SelectCountry(view.selectedCountryId);
        action.OnUpdateResourcesAmount += ShowResources;
        action.OnShowDiplomacyView += Show;
        action.OnHideDiplomacyView += view.Hide;
    }

    private void ShowResources() => view.SetResourcesAmount(_model.availableResourcesAmount);

    private void SelectTab(DiplomacyInfoType tabType, int countryToKeep)
    {
        var rows = _model.GetCountriesInfoFor(tabType);
        view.FillWith(tabType, rows);
        var ids = rows.Select(row => row.countryId).ToList();
        SelectCountry(ids.Contains(countryToKeep) ? countryToKeep : ids.FirstOrDefault(NoCountry));
    }

    private void SelectCountry(int countryId)
    {
        view.SelectCountry(countryId);
        view.FillDiplomacyActions(_model.GetActionsInfoFor(view.selectedTabType, countryId));
    }

    private void TabClicked(DiplomacyInfoType tabType)
    {
        SelectTab(tabType, NoCountry);
        OnTabClickSoundPlay?.Invoke();
    }

    private void CountryClicked(int countryId)
    {
        OnCountryClickSoundPlay?.Invoke();
        SelectCountry(countryId);
    }

    private void ShowCountryInfo(int countryId)
    {
        OnCountryFlagClickedSoundPlay?.Invoke();
        OnCountryInfoRequested?.Invoke(countryId);
    }

    private void ApplyAction(int countryId, DiplomacyAction action) => _actions[action].Perform(countryId, success =>
    {
        if (success)
            OnDiplomacyActionPerformed?.Invoke(action, countryId);
        else
            OnDiplomacyActionRefused?.Invoke(action, countryId);
    });
}
