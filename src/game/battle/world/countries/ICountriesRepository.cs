namespace MapRoom.World;

/// <summary>All countries that can appear on a map.</summary>
public interface ICountriesRepository
{
    /// <summary>The largest id plus 1; ids without a country lie between.</summary>
    int countriesTotal { get; }

    ICountry? GetCountryBy(int countryId);

    /// <summary>The rebels, always the last player.</summary>
    int guerrillaCountryId { get; }

    /// <summary>Owns what belongs to no player.</summary>
    int neutralCountryId { get; }

    /// <summary>The first owner of the seas.</summary>
    int oceanCountryId { get; }
}
