namespace MapRoom.Events;

internal static class RandomPicks
{
    /// <summary>Takes one of the items out of their list.</summary>
    public static T TakeOut<T>(this IRandom random, List<T> items)
    {
        var index = random.Between(0, items.Count);
        var item = items[index];
        items.RemoveAt(index);
        return item;
    }

    /// <summary>So many different items in the order drawn; all in their own order, without a draw, when there are no more.</summary>
    public static List<T> Pick<T>(this IRandom random, int count, List<T> items)
    {
        if (count >= items.Count)
            return items;
        List<T> left = [.. items], picked = [];
        while (picked.Count < count)
            picked.Add(random.TakeOut(left));
        return picked;
    }
}
