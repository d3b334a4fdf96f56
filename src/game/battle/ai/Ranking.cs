namespace MapRoom.Ai;

/// <summary>The AI's sort order for units and provinces. Ties are broken by id, which keeps a seeded game deterministic.</summary>
internal static class Ranking
{
    public static void SortBestFirst(List<AiBattleCommandsTarget> targets) =>
        SortBestFirst(targets, target => target.rating, target => target.provinceId);

    public static void SortStrongestFirst(List<RelocatedUnit> units) =>
        SortBestFirst(units, record => record.unit.strength, record => record.unit.id);

    public static void SortBestFirst<T>(List<T> items, Func<T, float> value, Func<T, int> id)
    {
        if (items.Count < 2)
            return;
        var keys = new (float Value, int Id)[items.Count];
        for (var i = 0; i < keys.Length; i++)
            keys[i] = (value(items[i]), id(items[i]));
        var sorted = items.ToArray();
        Array.Sort(keys, sorted, BestFirst);
        items.Clear();
        items.AddRange(sorted);
    }

    private static readonly Comparer<(float Value, int Id)> BestFirst = Comparer<(float Value, int Id)>.Create((a, b) =>
        a.Value == b.Value ? a.Id.CompareTo(b.Id) : b.Value.CompareTo(a.Value));
}
