namespace MapRoom.Meta;

public sealed class CountriesUnlockModel(
    IGuiEngine guiEngine, IMapsRepository mapsRepository, ICountriesRepository countriesRepository, IMetaResourcesProvider resources)
    : BaseObject, ICountriesUnlockModel
{
    public event MapUnlockedDelegate? OnMapUnlocked;
    public event CountryChangeStateDelegate? OnCountryUnlocked;
    public event CountryChangeStateDelegate? OnCountryBecomeAvailableForBuy;
    public event Action? OnCountryPopupClosed;

    public event MetaResourceAmountChangedDelegate OnInfluencePointsAmountChanged
    {
        add => resources.OnInfluencePointsAmountChanged += value;
        remove => resources.OnInfluencePointsAmountChanged -= value;
    }

    public IEnumerable<IMapInfo> mapsInfo =>
        mapsRepository.allMaps.Select(map => new MapInfo(map, !mapsRepository.IsMapUnlocked(map.mapName)));

    public int influencePointsTotal => resources.influencePointsTotal;

    public string GetFirstUnlockedMapName() => mapsRepository.allMaps.First(map => mapsRepository.IsMapUnlocked(map.mapName)).mapName;

    public ICountriesTree GetCountriesInfoFor(string mapName)
    {
        var tree = new CountriesTree();
        foreach (var country in mapsRepository.GetMap(mapName).allCountries)
            tree.Add(new CountryInTreeInfo(countriesRepository.GetCountryBy(country.id)!, country,
                mapsRepository.GetCountryState(mapName, country.id)), country);
        return tree;
    }

    public void TryUnlockMap(string mapNameId, string map)
    {
        if (!mapsRepository.GetMap(map).isAvailable)
        {
            guiEngine.ShowMessageDialog("common/ID_NOT_SUPPORTED_FEATURE", localizeMessage: true);
            return;
        }
        guiEngine.ShowQuestionDialog("countries_unlock/ID_UNLOCK_MAP_QUESTION", localizeQuestion: true, accepted =>
        {
            if (!accepted)
                return;
            mapsRepository.UnlockMap(map);
            OnMapUnlocked?.Invoke(map);
        }, mapNameId);
    }

    public void ShowInfoForCountryState(string countryNameId, TreeElementState state)
    {
        var message = state == TreeElementState.Locked
            ? "countries_unlock/ID_LOCKED_COUNTRY_MESSAGE"
            : "countries_unlock/ID_UNLOCKED_COUNTRY_MESSAGE";
        guiEngine.ShowMessageDialog(message, localizeMessage: true, () => OnCountryPopupClosed?.Invoke(), countryNameId);
    }

    public void TryUnlockCountry(string countryNameId, int countryId, string mapName)
    {
        var country = mapsRepository.GetMap(mapName).GetCountryBy(countryId);
        guiEngine.ShowQuestionDialog("countries_unlock/ID_UNLOCK_COUNTRY_QUESTION", localizeQuestion: true, accepted =>
        {
            if (accepted)
                mapsRepository.TryUnlockCountry(mapName, countryId, _ => AnnounceUnlocked(country));
            OnCountryPopupClosed?.Invoke();
        }, countryNameId, country.price.ToText());
    }

    private void AnnounceUnlocked(ICountryUnlockingInfo country)
    {
        OnCountryUnlocked?.Invoke(country.linePosition, country.columnPosition);
        SetCountriesUnlockable(country, [country.id]);
    }

    /// <summary>What lies behind the country opens, also behind one that was bought on another map before.</summary>
    private void SetCountriesUnlockable(ICountryUnlockingInfo country, HashSet<int> visited)
    {
        var dependents = mapsRepository.GetMap(country.map).allCountries.Where(other => other.blockingCountries.Contains(country))
            .ToArray();
        foreach (var dependent in dependents)
            if (mapsRepository.GetCountryState(country.map, dependent.id) == TreeElementState.Unlockable)
                OnCountryBecomeAvailableForBuy?.Invoke(dependent.linePosition, dependent.columnPosition);
        foreach (var dependent in dependents)
            if (mapsRepository.GetCountryState(country.map, dependent.id) == TreeElementState.Unlocked && visited.Add(dependent.id))
                SetCountriesUnlockable(dependent, visited);
    }
}
