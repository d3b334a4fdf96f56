namespace MapRoom.Meta;

public sealed class CountriesUnlocker : AsyncDataInitializer<IAssetsContainer, IMainMenu>, ICountriesUnlocker, IDisposable
{
    private readonly ICountriesUnlockModel _model;
    private readonly LazyWindow<ICountriesUnlockView> _window;
    private readonly MainMenuItemLoader<CountriesUnlockButton> _button;

    public CountriesUnlocker(IGuiWidgetLoader guiWidgetLoader, ICountriesUnlockModel model)
    {
        _model = model;
        _window = new LazyWindow<ICountriesUnlockView>(guiWidgetLoader, "prefab/ui/widget/countries_unlock", Connect);
        _button = new MainMenuItemLoader<CountriesUnlockButton>("prefabs/ui/item/countries_unlock_button",
            button => button.OnClick += ClickButton);
    }

    public event PlaySoundsDelegate? OnClickCountriesUnlockButton;
    public event PlaySoundsDelegate? OnMapClickButton;
    public event PlaySoundsDelegate? OnCountryClickButton;
    public event PlaySoundsDelegate? OnOpenSound;
    public event PlaySoundsDelegate? OnCountyUnlockSound;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IMainMenu menu) => _button.Load(assetsContainer, menu);

    public void Show() => Show(null);

    public void Show(Action? OnShown) => Show(_model.GetFirstUnlockedMapName(), OnShown);

    public void Show(string mapName, Action? OnShown) => _window.Use(view =>
    {
        OnShown?.Invoke();
        view.FillWith(_model.mapsInfo);
        SelectMap(view, mapName);
        view.Show();
        OnOpenSound?.Invoke();
    });

    public void Dispose() => _window.Dispose();

    private void ClickButton()
    {
        OnClickCountriesUnlockButton?.Invoke();
        Show();
    }

    private void Connect(ICountriesUnlockView view)
    {
        view.OnTryUnlockMap += (mapNameId, mapName) =>
        {
            OnMapClickButton?.Invoke();
            _model.TryUnlockMap(mapNameId, mapName);
        };
        view.OnSelectMap += mapName => SelectMap(view, mapName);
        view.OnTryUnlockCountry += (countryNameId, countryId, mapName) =>
        {
            OnCountryClickButton?.Invoke();
            _model.TryUnlockCountry(countryNameId, countryId, mapName);
        };
        view.OnShowInfoForState += (countryNameId, state) =>
        {
            OnCountryClickButton?.Invoke();
            _model.ShowInfoForCountryState(countryNameId, state);
        };
        ConnectModel(view);
    }

    private void ConnectModel(ICountriesUnlockView view)
    {
        _model.OnMapUnlocked += view.SetMapUnlocked;
        _model.OnCountryUnlocked += (line, column) =>
        {
            OnCountyUnlockSound?.Invoke();
            view.SetCountryUnlocked(line, column);
        };
        _model.OnCountryBecomeAvailableForBuy += view.SetCountryCanBuy;
        _model.OnCountryPopupClosed += view.SetCountryButtonNotSelected;
        _model.OnInfluencePointsAmountChanged += view.SetInfluencePointsAmount;
        view.SetInfluencePointsAmount(_model.influencePointsTotal);
    }

    private void SelectMap(ICountriesUnlockView view, string mapName)
    {
        view.SelectMapButton(mapName);
        view.FillTree(_model.GetCountriesInfoFor(mapName));
    }
}
