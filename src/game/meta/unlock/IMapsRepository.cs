namespace MapRoom.Meta;

public delegate void CountryUnlockedDelegate(bool success);

/// <summary>The maps with their trees of countries, and what the player has unlocked of them.</summary>
public interface IMapsRepository
{
    IEnumerable<IMap> allMaps { get; }

    IMap GetMap(string map);

    bool IsMapUnlocked(string mapName);

    void UnlockMap(string mapName);

    /// <summary>Buys a country; the callback comes on success alone.</summary>
    void TryUnlockCountry(string mapName, int countryId, CountryUnlockedDelegate? callback);

    TreeElementState GetCountryState(string mapName, int countryId);

    IReadOnlyList<int> GetAllBlockingCountries(string mapName, int countryId);
}
