namespace MapRoom.Hud;

public sealed class BattleStatisticsModel(ICountriesStatisticsInfoProvider provider) : BaseObject, IBattleStatisticsModel
{
    public IReadOnlyList<ICountryStatisticsInfo> GetCountryStatistics() => provider.GetStatisticsInfoForAll();
}
