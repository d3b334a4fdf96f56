namespace MapRoom.Ai;

/// <summary>How computer players draw. Where there is no choice, no dice are thrown.</summary>
internal static class AiDice
{
    /// <summary>There must be an item.</summary>
    public static T PickOne<T>(this IRandom random, IReadOnlyList<T> items) => items[items.Count == 1 ? 0 : random.Between(0, items.Count)];

    public static void Shuffle<T>(this IRandom random, List<T> items)
    {
        if (items.Count > 2)
            random.SwapEach(items);
        else if (items.Count == 2 && random.boolean)
            items.Reverse();
    }

    /// <summary>Each place swaps with any other, so the orders are not quite equally likely.</summary>
    public static void SwapEach<T>(this IRandom random, IList<T> items)
    {
        for (var i = 0; i < items.Count; i++)
        {
            var other = random.Between(0, items.Count);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }
}
