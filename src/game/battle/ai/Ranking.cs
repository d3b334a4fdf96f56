namespace MapRoom.Ai;

/// <summary>The AI's sort order for units and provinces. Ties are broken by id, which keeps a seeded game deterministic.</summary>
internal static class Ranking
{
    public static void SortBestFirst(List<AiBattleCommandsTarget> targets) =>
        SortBestFirst(targets, target => target.rating, target => target.provinceId);

    public static void SortStrongestFirst(List<RelocatedUnit> units) =>
        SortBestFirst(units, record => record.unit.strength, record => record.unit.id);

    /// <summary>Sorts positions, not the items: the JIT would compile Array.Sort anew for each struct in the AI's first turn.</summary>
    public static void SortBestFirst<T>(List<T> items, Func<T, float> value, Func<T, int> id)
    {
        if (items.Count < 2)
            return;
        var sorted = items.ToArray();
        var (values, ids, order) = (new float[sorted.Length], new int[sorted.Length], new int[sorted.Length]);
        for (var i = 0; i < sorted.Length; i++)
            (values[i], ids[i], order[i]) = (value(sorted[i]), id(sorted[i]), i);
        Array.Sort(order, (a, b) => values[a] == values[b] ? ids[a].CompareTo(ids[b]) : values[b].CompareTo(values[a]));
        for (var i = 0; i < sorted.Length; i++)
            items[i] = sorted[order[i]];
    }
}
