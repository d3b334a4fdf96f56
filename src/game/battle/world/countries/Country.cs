namespace MapRoom.World;

internal sealed class Country(CountrySettings settings, string localizedName, Sprite?[] flags) : BaseObject, ICountry
{
    public int id => settings.id;

    public string nameLocalizationId => settings.countryNameId;

    public string localizedName { get; } = localizedName;

    public Rgba provincesColor { get; } = settings.provincesColor with { A = 0.5f };

    public TroopsSetType troopsSet => settings.troopsSet;

    public int scienceLevel => settings.techsResearchAmount;

    public Sprite? GetFlag(CountryFlag flag) => flags[(int)flag];
}
