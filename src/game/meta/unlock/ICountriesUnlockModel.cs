namespace MapRoom.Meta;

public delegate void MapUnlockedDelegate(string mapName);
public delegate void CountryChangeStateDelegate(int line, int column);

public interface ICountriesUnlockModel
{
    event MapUnlockedDelegate OnMapUnlocked;
    event CountryChangeStateDelegate OnCountryUnlocked;
    event CountryChangeStateDelegate OnCountryBecomeAvailableForBuy;
    event Action OnCountryPopupClosed;
    event MetaResourceAmountChangedDelegate OnInfluencePointsAmountChanged;

    IEnumerable<IMapInfo> mapsInfo { get; }

    string GetFirstUnlockedMapName();

    ICountriesTree GetCountriesInfoFor(string mapName);

    void TryUnlockMap(string mapNameId, string map);

    void ShowInfoForCountryState(string countryNameId, TreeElementState state);

    void TryUnlockCountry(string countryNameId, int countryId, string mapName);

    int influencePointsTotal { get; }
}
