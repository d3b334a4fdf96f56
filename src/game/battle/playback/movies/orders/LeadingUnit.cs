namespace MapRoom.Playback;

/// <summary>The figure that stands for a group of units in a fight.</summary>
internal static class LeadingUnit
{
    /// <summary>The most numerous type, at the highest level that it has there.</summary>
    public static (TroopsUnitType type, int level) Of(IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        var unitType = ProvinceTroopsInfo.GetUnitTypeForViews(units.Count, index => units[index].type);
        var level = 1;
        foreach (var unit in units)
            if (unit.type == unitType)
                level = Math.Max(level, unit.level);
        return (unitType, level);
    }
}
