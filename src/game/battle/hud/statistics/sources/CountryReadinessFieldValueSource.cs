namespace MapRoom.Hud;

public sealed class CountryReadinessFieldValueSource : IStatisticsFieldValueSource
{
    public void SetParameterFor(IPlayer player, ICountryStatisticsInfo info) => info.countryReadiness = player.readiness;
}
