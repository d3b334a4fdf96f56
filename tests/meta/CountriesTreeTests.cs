namespace MapRoom.Tests.Meta;

public sealed class CountriesTreeTests
{
    private const int A = 1, B = 2, C = 3, D = 4;
    private readonly MenuRules _rules = new();

    [Fact]
    public void Countries_open_one_after_the_other()
    {
        var maps = LoadTree(("Europe", A, []), ("Europe", B, [A]), ("Europe", C, [B]), ("Europe", D, [C]));

        Assert.Equal([TreeElementState.Unlocked, TreeElementState.Unlockable, TreeElementState.Locked, TreeElementState.Locked],
            States(maps, A, B, C, D));
        Assert.Equal([C, B], maps.GetAllBlockingCountries("Europe", D));

        maps.TryUnlockCountry("Europe", B, callback: null);

        Assert.Equal([TreeElementState.Unlocked, TreeElementState.Unlocked, TreeElementState.Unlockable, TreeElementState.Locked],
            States(maps, A, B, C, D));
        Assert.Equal([C], maps.GetAllBlockingCountries("Europe", D));
    }

    [Fact]
    public void A_country_bought_on_another_map_opens_nothing_behind_it_before_its_own_blocker_is_free()
    {
        var maps = LoadTree(("Europe", A, []), ("Europe", B, [A]), ("Europe", C, [B]), ("Europe", D, [C]), ("Asia", C, []));
        _rules.Profile.SetCountryUnlocked(C);
        Assert.Equal(TreeElementState.Locked, maps.GetCountryState("Europe", D));
        Assert.Empty(maps.GetAllBlockingCountries("Europe", D));
        var model = _rules.Get<ICountriesUnlockModel>();
        var changes = new List<string>();
        model.OnCountryUnlocked += (line, _) => changes.Add($"unlocked {line}");
        model.OnCountryBecomeAvailableForBuy += (line, _) => changes.Add($"for sale {line}");
        model.OnCountryPopupClosed += () => changes.Add("closed");

        model.TryUnlockCountry("b", B, "Europe");

        Assert.Equal(["unlocked 2", "for sale 4", "closed"], changes);
    }

    [Fact]
    public void A_tree_that_runs_in_a_circle_still_has_an_answer()
    {
        var maps = LoadTree(("Europe", A, [C]), ("Europe", B, [A]), ("Europe", C, [B]));

        Assert.Equal([B, A], maps.GetAllBlockingCountries("Europe", C));
    }

    [Fact]
    public void A_map_that_is_not_offered_is_never_asked_about()
    {
        LoadTree(("Europe", A, []));
        var model = _rules.Get<ICountriesUnlockModel>();

        model.TryUnlockMap("moon", "Moon");
        model.TryUnlockMap("asia", "Asia");

        Assert.Equal(["common/ID_NOT_SUPPORTED_FEATURE", "countries_unlock/ID_UNLOCK_MAP_QUESTION"], _rules.Dialogs.Shown);
        Assert.Equal([false, false, true], model.mapsInfo.Select(map => map.isLocked));
    }

    private IMapsRepository LoadTree(params (string Map, int Id, int[] Blockers)[] countries)
    {
        _rules.Assets["configs/countries_tree"] = new CountriesTreeConfig(
            [.. countries.Select(country => new CountryUnlockSettings(country.Map, country.Id, 100, country.Id, 1, country.Blockers))]);
        return _rules.Load<IMapsRepository>();
    }

    private static IEnumerable<TreeElementState> States(IMapsRepository maps, params int[] countries) =>
        countries.Select(id => maps.GetCountryState("Europe", id));
}
