namespace MapRoom.Ai;

/// <summary>Random choices of the AI. A choice with a single option consumes no random number.</summary>
internal static class AiDice
{
    /// <summary>The list must not be empty.</summary>
    public static T PickOne<T>(this IRandom random, IReadOnlyList<T> items) => items[items.Count == 1 ? 0 : random.Between(0, items.Count)];

    public static void Shuffle<T>(this IRandom random, List<T> items)
    {
        if (items.Count > 2)
            random.SwapEach(items);
        else if (items.Count == 2 && random.boolean)
            items.Reverse();
    }

    /// <summary>A naive shuffle: each item swaps with any other, so the permutations are slightly biased.</summary>
    public static void SwapEach<T>(this IRandom random, IList<T> items)
    {
        for (var i = 0; i < items.Count; i++)
        {
            var other = random.Between(0, items.Count);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }
}
