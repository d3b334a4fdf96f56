namespace MapRoom.Diplomacy;

internal static class OwnDivisions
{
    /// <summary>Borrowed units are not lent on: two leases would claim them. Provinces left without any are dropped.</summary>
    public static IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> WithoutBorrowed(
        this IReadOnlyDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>> divisions, ILendedDivisionsController leases)
    {
        var own = new OrderedDictionary<int, IReadOnlyList<IPlayerArmyTroopsUnit>>();
        foreach (var (provinceId, units) in divisions)
            if (units.Where(unit => !leases.IsLended(unit.id)).ToList() is { Count: > 0 } ownUnits)
                own.Add(provinceId, ownUnits);
        return own;
    }
}
