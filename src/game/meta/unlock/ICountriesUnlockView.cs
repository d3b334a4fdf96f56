namespace MapRoom.Meta;

public delegate void SelectMapDelegate(string mapName);
public delegate void TryUnlockMapDelegate(string mapNameId, string mapName);
public delegate void ShowInfoForStateDelegate(string countryNameId, TreeElementState state);
public delegate void TryUnlockCountryDelegate(string countryNameId, int countryId, string mapName);

public interface ICountriesUnlockView : IDisposable
{
    event SelectMapDelegate OnSelectMap;
    event TryUnlockMapDelegate OnTryUnlockMap;
    event ShowInfoForStateDelegate OnShowInfoForState;
    event TryUnlockCountryDelegate OnTryUnlockCountry;

    void Show();

    void FillWith(IEnumerable<IMapInfo> mapsInfo);

    void FillTree(ICountriesTree countriesTree);

    void SelectMapButton(string mapName);

    void SetInfluencePointsAmount(int amount);

    void SetCountryButtonNotSelected();

    void SetMapUnlocked(string mapName);

    void SetCountryUnlocked(int line, int column);

    void SetCountryCanBuy(int line, int column);
}
