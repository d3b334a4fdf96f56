namespace MapRoom.Economy;

/// <summary>Where a country's new ships may appear.</summary>
public interface INavyReinforcementsLocationsProvider
{
    /// <summary>Also true when other countries hold all the water before the docks.</summary>
    bool HasCountryDockProvinces(int playerCountryId);

    /// <summary>A new list of the water before the country's usable docks: its own first, then the neutral.</summary>
    IReadOnlyList<int> GetAvailableReinforcementsDestinationProvincesFor(int playerCountryId);
}
