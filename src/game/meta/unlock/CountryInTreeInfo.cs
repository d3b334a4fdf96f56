namespace MapRoom.Meta;

internal sealed class CountryInTreeInfo(ICountry country, ICountryUnlockingInfo unlockInfo, TreeElementState state) : ICountryInTreeInfo
{
    public int countryId => country.id;
    public string countryNameId => country.nameLocalizationId;
    public Sprite? countryFlag => country.GetFlag(CountryFlag.Big);
    public string map => unlockInfo.map;
    public int price => unlockInfo.price;
    public int line => unlockInfo.linePosition;
    public int column => unlockInfo.columnPosition;
    public TreeElementState state { get; } = state;
}
