namespace MapRoom.Economy;

/// <summary>Where a country's new land and air units may appear.</summary>
public interface ILandReinforcementsLocationsProvider
{
    /// <summary>Lets the type appear in every land province of the country. Not saved: set it whenever the battle loads.</summary>
    void SetUnitTypeEverywhereAvailableFor(int countryId, TroopsUnitType unitType);

    bool IsUnitTypeEverywhereAvailableFor(int countryId, TroopsUnitType unitType);

    bool HasCountryStrategicalProvinces(int playerCountryId, TroopsUnitType unitType);

    /// <summary>May be the provider's own list, which changes with the provinces' owners.</summary>
    IReadOnlyList<int> GetAvailableStrategicalProvincesFor(int playerCountryId, TroopsUnitType unitType);
}
