namespace MapRoom.Meta;

public interface IMap
{
    string mapName { get; }
    bool isAvailable { get; }
    IEnumerable<ICountryUnlockingInfo> allCountries { get; }

    /// <summary>Takes the country's id.</summary>
    ICountryUnlockingInfo GetCountryBy(int name);
}
