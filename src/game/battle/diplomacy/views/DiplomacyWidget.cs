using Myra.Graphics2D.UI;

namespace MapRoom.Diplomacy;

/// <summary>The countries of a tab on the left, what can be done with the selected one on the right.</summary>
public sealed class DiplomacyWidget : GuiWidget, IDiplomacyView
{
    private const int MAX_VISIBLE_DIPLOMACY_POINTS = 9999;

    private Flag selfCountryFlag = null!, selectedFlag = null!;
    private TextLabel diplomacyPoints = null!, resourcesTotalLabel = null!, selectedName = null!;
    private TextLabel tipLocalizer = null!, noCountriesMessageLocalizer = null!;
    private Plate buyResources = null!;
    private WidgetTab[] tabs = null!;
    private ScrollArea scrollbar = null!;
    private Column countries = null!, actions = null!;
    private Widget selectedHeader = null!;
    private Template countryRow = null!, actionRow = null!;
    private ViewList<DiplomacyCountryPanel> _countriesPanels = null!;
    private ViewList<DiplomacyActionPanel> _actionsPanels = null!;

    public event SelectedDiplomacyTabChanged? OnSelectedDiplomacyTabChanged;
    public event SelectedCountryChanged? OnSelectedCountryChanged;
    public event SelectedCountryChanged? OnSelectedCountryClick;
    public event ApllyAction? OnApllyAction;
    public event Action? OnBuyMoreResources;

    public DiplomacyInfoType selectedTabType { get; private set; }

    public int selectedCountryId { get; private set; } = UserDiplomacyInfoProvider.NoCountry;

    public void Show()
    {
        Open();
        scrollbar.ScrollToTop();
    }

    public void Hide() => Close();

    public void SetDiplomacyPoints(int currentDiplomacyPoint, int maxDiplomacyPoints) => diplomacyPoints.Text =
        $"{Math.Min(currentDiplomacyPoint, MAX_VISIBLE_DIPLOMACY_POINTS)}/{Math.Min(maxDiplomacyPoints, MAX_VISIBLE_DIPLOMACY_POINTS)}";

    public void SetSelfCountryFlag(Sprite? flag) => selfCountryFlag.Sprite = flag;

    public void SetResourcesAmount(int amount) => resourcesTotalLabel.Text = amount.ToShortText();

    /// <summary>A refresh of the same tab keeps the scroll position, so the country just dealt with stays in sight.</summary>
    public void FillWith(DiplomacyInfoType tabType, IReadOnlyList<IDiplomacyCountryInfo> countriesInfo)
    {
        if (tabType != selectedTabType)
            scrollbar.ScrollToTop();
        SelectTab(tabType);
        _countriesPanels.Fill(countriesInfo, static (row, info) => row.FillWith(info));
        noCountriesMessageLocalizer.Visible = countriesInfo.Count == 0;
        SelectCountry(UserDiplomacyInfoProvider.NoCountry);
    }

    public void FillDiplomacyActions(IReadOnlyList<IDiplomacyActionInfo> actionsInfo) =>
        _actionsPanels.Fill(actionsInfo, static (row, info) => row.FillWith(info));

    public void SelectCountry(int countryId)
    {
        selectedCountryId = countryId;
        var selected = _countriesPanels.Shown.FirstOrDefault(row => row.country.countryId == countryId);
        _countriesPanels.Shown.SelectOnly(selected);
        selectedHeader.Visible = selected != null;
        selectedFlag.Sprite = selected?.country.countryFlag;
        selectedName.Text = selected?.country.countryName ?? "";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _countriesPanels = new(this, countryRow, countries, row => row.OnClick += _ => OnCountrySelected(row.country.countryId));
        _actionsPanels = new(this, actionRow, actions, row => row.OnClick += _ => OnApllyAction?.Invoke(selectedCountryId, row.actionType));
        foreach (var tabType in Enum.GetValues<DiplomacyInfoType>())
            tabs[(int)tabType].OnClick += _ => DiplomacyTabClicked(tabType);
        buyResources.Click += (_, _) => OnBuyMoreResources?.Invoke();
    }

    private void SelectTab(DiplomacyInfoType tabType)
    {
        selectedTabType = tabType;
        tabs.SelectOnly(tabs[(int)tabType]);
        var name = tabType.ToString().ToUpperInvariant();
        tipLocalizer.Term = $"diplomacy/ID_{name}_COUNTRIES_TAB_TIP";
        noCountriesMessageLocalizer.Term = $"diplomacy/ID_{name}_EMPTY_MESSAGE";
    }

    private void DiplomacyTabClicked(DiplomacyInfoType tabType)
    {
        if (tabType != selectedTabType)
            OnSelectedDiplomacyTabChanged?.Invoke(tabType);
    }

    private void OnCountrySelected(int countryId) =>
        (countryId == selectedCountryId ? OnSelectedCountryClick : OnSelectedCountryChanged)?.Invoke(countryId);
}
