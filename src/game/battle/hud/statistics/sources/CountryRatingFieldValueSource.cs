namespace MapRoom.Hud;

public sealed class CountryRatingFieldValueSource(IPlayersRatingCounter ratings) : IStatisticsFieldValueSource
{
    public void SetParameterFor(IPlayer player, ICountryStatisticsInfo info) => info.rating = ratings.GetRatingFor(player.country.id);
}
