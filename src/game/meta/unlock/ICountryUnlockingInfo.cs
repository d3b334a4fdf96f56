namespace MapRoom.Meta;

public interface ICountryUnlockingInfo
{
    int id { get; }
    string map { get; }
    int linePosition { get; }
    int columnPosition { get; }
    int price { get; }
    IEnumerable<ICountryUnlockingInfo> blockingCountries { get; }

    void AddBlockingCountry(ICountryUnlockingInfo country);
}
