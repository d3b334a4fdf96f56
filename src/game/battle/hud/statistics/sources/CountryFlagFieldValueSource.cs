namespace MapRoom.Hud;

public sealed class CountryFlagFieldValueSource(IPlayer userPlayer) : IStatisticsFieldValueSource
{
    public void SetParameterFor(IPlayer player, ICountryStatisticsInfo info)
    {
        info.guiFlag = player.country.GetFlag(CountryFlag.Ordinary);
        info.isUser = player == userPlayer;
    }
}
