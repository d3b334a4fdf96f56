/*
 * Turns the amounts typed into its rows into add events, and changes no progress itself. OnCreated
 * binds each row to its event. The row for country levels also needs the country picked in the
 * drop-down, which SetupPanelGuiElements fills.
 */
namespace MapRoom.Meta;

public sealed class CheatWidget : GuiWidget
{
    private AmountRow influencePointsInput = null!, goldInput = null!, creditsInput = null!;
    private AmountRow userLevelInput = null!, countryLevelsInput = null!;
    private DropDown countriesLevelsList = null!;

    public event Action<int>? OnAddInfluencePoints;
    public event Action<int>? OnAddGold;
    public event Action<int>? OnAddCredits;
    public event Action<int>? OnAddUserLevel;

    /// <summary>With the country's name.</summary>
    public event Action<string, int>? OnAddCountryLevels;

    public void SetupPanelGuiElements(IReadOnlyList<string> countries)
    {
        countriesLevelsList.AddOptions(countries);
        // Selects the first country, so that levels can be applied without touching the list
        // first.
        countriesLevelsList.Select(0);
    }

    public void Show() => Open();

    protected override void OnCreated()
    {
        base.OnCreated();
        Bind(influencePointsInput, amount => OnAddInfluencePoints?.Invoke(amount));
        Bind(goldInput, amount => OnAddGold?.Invoke(amount));
        Bind(creditsInput, amount => OnAddCredits?.Invoke(amount));
        Bind(userLevelInput, amount => OnAddUserLevel?.Invoke(amount));
        Bind(countryLevelsInput, AddCountryLevel);
    }

    /// <summary>
    /// A row that reports null instead of a number is passed over, so no add event goes out for it.
    /// </summary>
    private static void Bind(AmountRow row, Action<int> add) => row.OnApplied += typed =>
    {
        if (typed is { } amount)
            add(amount);
    };

    private void AddCountryLevel(int levels)
    {
        // With no country selected the typed levels are dropped and no event is raised.
        if (countriesLevelsList.SelectedText is { } country)
            OnAddCountryLevels?.Invoke(country, levels);
    }
}
