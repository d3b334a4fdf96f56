namespace MapRoom.Hud;

/// <summary>The science level in tenths, and never below 1.</summary>
public sealed class CountryScienceFieldValueSource(IPlayersScienceLevelCounter levels) : IStatisticsFieldValueSource
{
    public void SetParameterFor(IPlayer player, ICountryStatisticsInfo info) =>
        info.scienceValue = MathF.Max(1, levels.GetScienceLevelFor(player) * 10);
}
