namespace MapRoom.Hud;

public sealed class CountriesStatisticsInfoProvider(
    IReadOnlyList<IStatisticsFieldValueSource> sources, IPlayersRepository players, IPlayersRatingCounter ratings)
    : BaseObject, ICountriesStatisticsInfoProvider
{
    public IReadOnlyList<ICountryStatisticsInfo> GetStatisticsInfoForAll()
    {
        ratings.CalculateRatings();
        var all = new List<ICountryStatisticsInfo>();
        foreach (var player in players.All())
            if (!player.isDestroyed)
                all.Add(Describe(player));
        return all;
    }

    public ICountryStatisticsInfo GetStatisticsInfoFor(int countryId)
    {
        ratings.CalculateRatings();
        return Describe(players.GetPlayerByCountryId(countryId)!);
    }

    private CountryStatisticsInfo Describe(IPlayer player)
    {
        var info = new CountryStatisticsInfo(player.country.id, player.country.nameLocalizationId);
        foreach (var source in sources)
            source.SetParameterFor(player, info);
        return info;
    }
}
