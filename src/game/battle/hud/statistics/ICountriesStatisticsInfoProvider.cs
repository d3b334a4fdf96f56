namespace MapRoom.Hud;

/// <summary>The countries' figures of this very moment: each call counts the ratings anew.</summary>
public interface ICountriesStatisticsInfoProvider
{
    /// <summary>Without destroyed countries and the guerrillas.</summary>
    IReadOnlyList<ICountryStatisticsInfo> GetStatisticsInfoForAll();

    ICountryStatisticsInfo GetStatisticsInfoFor(int countryId);
}
