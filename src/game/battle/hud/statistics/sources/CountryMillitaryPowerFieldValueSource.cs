namespace MapRoom.Hud;

public sealed class CountryMillitaryPowerFieldValueSource : IStatisticsFieldValueSource
{
    public void SetParameterFor(IPlayer player, ICountryStatisticsInfo info) => info.militaryPowerValue = player.army.GetTroopsPower();
}
