namespace MapRoom.Hud;

/// <summary>Fills its part of a country's row.</summary>
public interface IStatisticsFieldValueSource
{
    void SetParameterFor(IPlayer player, ICountryStatisticsInfo info);
}
