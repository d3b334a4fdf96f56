namespace MapRoom.Hud;

/// <summary>The countries' current statistics; each call recalculates the ratings.</summary>
public interface ICountriesStatisticsInfoProvider
{
    /// <summary>Without destroyed countries and the guerrillas.</summary>
    IReadOnlyList<ICountryStatisticsInfo> GetStatisticsInfoForAll();

    ICountryStatisticsInfo GetStatisticsInfoFor(int countryId);
}
