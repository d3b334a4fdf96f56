using MapRoom.Profile;

namespace MapRoom.Meta;

/// <summary>A developer's panel in the menus. No installer binds it; bind it eagerly to all its interfaces to get its button.</summary>
public sealed class Cheats(
    IGuiWidgetLoader guiWidgetLoader, IMetaResourcesProvider resources, ICountriesRepository countriesRepository, IProfile profile,
    ICountriesInfoRepository countriesInfoRepository, IMapsRepository mapsRepository)
    : AsyncDataInitializer<IAssetsContainer, IMainMenu>, IDisposable
{
    private const int LastPlace = 1000, FirstLevel = 1;
    private LazyWindow<CheatWidget>? _window;

    private LazyWindow<CheatWidget> window => _window ??= new(guiWidgetLoader, "prefabs/ui/widget/cheat", Connect);

    private IEnumerable<string> countryNames => mapsRepository.allMaps.SelectMany(map => map.allCountries)
        .Select(country => countriesRepository.GetCountryBy(country.id)!.localizedName).Distinct();

    public override IEnumerator LoadData(IAssetsContainer assets, IMainMenu menu) =>
        new MainMenuItemLoader<CheatButton>("prefabs/ui/item/open_cheats_button", button => button.OnClick += ShowView, LastPlace)
            .Load(assets, menu);

    public void Dispose() => _window?.Dispose();

    private void ShowView() => window.Use(view => view.Show());

    private void Connect(CheatWidget view)
    {
        view.OnAddInfluencePoints += resources.AddInfluencePoints;
        view.OnAddCredits += resources.AddCredits;
        view.OnAddGold += resources.AddGold;
        view.OnAddCountryLevels += AddCountryLevels;
        view.SetupPanelGuiElements([.. countryNames]);
    }

    private void AddCountryLevels(string countryName, int levelIncrement)
    {
        var id = Enumerable.Range(0, countriesRepository.countriesTotal)
            .First(id => countriesRepository.GetCountryBy(id)?.localizedName == countryName);
        var level = profile.GetCountryLevel(id) + levelIncrement;
        profile.SetCountryLevel(id, Math.Max(FirstLevel, Math.Min(level, countriesInfoRepository.GetMaxLevelFor(id))));
        profile.SetCountryExperience(id, 0);
    }
}
