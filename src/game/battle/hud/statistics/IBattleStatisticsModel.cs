namespace MapRoom.Hud;

public interface IBattleStatisticsModel
{
    IReadOnlyList<ICountryStatisticsInfo> GetCountryStatistics();
}
