namespace MapRoom.BattleView;

/// <summary>All figures of the game, and which one stands for troops.</summary>
public sealed class TroopsUnitModels(UnitsBattleViewIconsConfig config, IReadOnlyDictionary<string, TroopsUnitTemplate> templates)
{
    public FlightSettings flight => config.flight;

    /// <summary>The figure and its number for a level; levels beyond the last figure share it. None for a set without figures.</summary>
    public (int Index, TroopsUnitTemplate? Template) GetModelFor(TroopsSetType troopsSet, TroopsUnitType unitType, int unitLevel)
    {
        if (!config.sets.TryGetValue(troopsSet, out var types) || !types.TryGetValue(unitType, out var names))
            return (-1, null);
        var index = Math.Min(unitLevel, names.Length) - 1;
        return index >= 0
            ? (index, templates[names[index]])
            : throw new ArgumentOutOfRangeException(nameof(unitLevel),
                $"There is no figure for {troopsSet} {unitType} of level {unitLevel}; levels start at 1");
    }
}
