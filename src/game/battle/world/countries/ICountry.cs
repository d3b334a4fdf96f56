namespace MapRoom.World;

/// <summary>What never changes about a country.</summary>
public interface ICountry
{
    int id { get; }

    string nameLocalizationId { get; }

    /// <summary>The name in the language of the last start.</summary>
    string localizedName { get; }

    /// <summary>Half transparent, so that the map's relief shows through.</summary>
    Rgba provincesColor { get; }

    TroopsSetType troopsSet { get; }

    Sprite? GetFlag(CountryFlag flag);

    /// <summary>How many technologies the country can research at once, before bonuses.</summary>
    int scienceLevel { get; }
}
