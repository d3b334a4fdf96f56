namespace MapRoom.Hud;

public sealed class CountryRankFieldValueSource(IPlayersRankCounter ranks) : IStatisticsFieldValueSource
{
    public void SetParameterFor(IPlayer player, ICountryStatisticsInfo info) => info.rank = ranks.GetRankFor(player.country.id);
}
