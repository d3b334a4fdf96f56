namespace MapRoom.Meta;

internal sealed class CountryUnlockingInfo(CountryUnlockSettings settings) : BaseObject, ICountryUnlockingInfo
{
    private readonly List<ICountryUnlockingInfo> _blockingCountries = [];

    public int id => settings.id;
    public string map => settings.map;
    public int linePosition => settings.linePosition;
    public int columnPosition => settings.columnPosition;
    public int price => settings.price;
    public IEnumerable<ICountryUnlockingInfo> blockingCountries => _blockingCountries;

    public void AddBlockingCountry(ICountryUnlockingInfo country) => _blockingCountries.Add(country);
}
