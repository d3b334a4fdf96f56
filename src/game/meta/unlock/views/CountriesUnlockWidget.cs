namespace MapRoom.Meta;

public sealed class CountriesUnlockWidget
    : WidgetWithTree<ICountriesTree, ICountryInTreeInfo, CountriesPositionsLine, CountryButton>, ICountriesUnlockView
{
    internal const int IndentFromTop = 35;
    private MapButton[] mapsButtons = null!;
    private CongratulationsText countryCongratText = null!, regionCongratText = null!;
    private ScrollArea scroll = null!;
    private TextLabel influencePointsLabel = null!;
    private Plate back = null!;
    private CountryButton? _selectedCountryButton;

    public event SelectMapDelegate? OnSelectMap;
    public event TryUnlockMapDelegate? OnTryUnlockMap;
    public event ShowInfoForStateDelegate? OnShowInfoForState;
    public event TryUnlockCountryDelegate? OnTryUnlockCountry;

    public void Show() => Open();

    public void FillWith(IEnumerable<IMapInfo> mapsInfo)
    {
        foreach (var map in mapsInfo)
            ButtonOf(map.mapName)?.SetLocked(map.isLocked);
    }

    public void SelectMapButton(string mapName)
    {
        scroll.ScrollToTop();
        mapsButtons.SelectOnly(ButtonOf(mapName));
    }

    public void SetInfluencePointsAmount(int amount) => influencePointsLabel.Text = amount.ToText();

    public void SetCountryButtonNotSelected()
    {
        _selectedCountryButton?.Select(false);
        _selectedCountryButton = null;
    }

    public void SetMapUnlocked(string mapName)
    {
        var button = ButtonOf(mapName)!;
        button.SetLocked(false);
        OnSelectMap?.Invoke(mapName);
        regionCongratText.ShowCongratulationsText(button.mapNameId);
    }

    public void SetCountryUnlocked(int line, int column)
    {
        GetLine(line).SetElementState(column, TreeElementState.Unlocked);
        countryCongratText.ShowCongratulationsText(GetLine(line).GetCountryNameId(column));
    }

    public void SetCountryCanBuy(int line, int column) => GetLine(line).SetElementState(column, TreeElementState.Unlockable);

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var button in mapsButtons)
            button.OnClick += ClickMap;
        back.Click += (_, _) => Close();
    }

    protected override (float Width, float Height) CountLinesParentSize(int activeLines, float lineSize) =>
        (0, activeLines <= 0 ? 0 : activeLines * lineSize + IndentFromTop);

    protected override void TreeElementClicked(CountryButton button)
    {
        _selectedCountryButton = button;
        if (button.state == TreeElementState.Unlockable)
            OnTryUnlockCountry?.Invoke(button.countryNameId, button.countryId, mapsButtons.First(static map => map.isSelected).mapType);
        else
            OnShowInfoForState?.Invoke(button.countryNameId, button.state);
    }

    private MapButton? ButtonOf(string mapName) => Array.Find(mapsButtons, button => button.mapType == mapName);

    private void ClickMap(MapButton button)
    {
        if (button.isSelected)
            return;
        if (button.isLocked)
            OnTryUnlockMap?.Invoke(button.mapNameId, button.mapType);
        else
            OnSelectMap?.Invoke(button.mapType);
    }
}
