namespace MapRoom.Commands;

internal static class RangeExtensions
{
    public static List<IPlayerArmyTroopsUnit> SelectInRange(this List<IPlayerArmyTroopsUnit> units, float distance) =>
        units.FindAll(unit => unit.range >= distance);

    public static IReadOnlyList<float> GetDistinctRanges(this List<IPlayerArmyTroopsUnit> units) =>
        [.. units.Select(unit => (float)unit.range).Distinct()];
}
