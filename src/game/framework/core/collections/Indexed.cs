namespace MapRoom.Framework;

/// <summary>Lets <c>foreach</c> walk a collection that has a count and an indexer, without allocating. The count is read once.</summary>
public struct Indexed<TSource, TItem>(TSource source, int count, Func<TSource, int, TItem> itemAt) : IEnumerable<TItem>
{
    private int _index = -1;

    public readonly TItem Current => itemAt(source, _index);

    public bool MoveNext() => ++_index < count;

    public readonly Indexed<TSource, TItem> GetEnumerator() => this;

    readonly IEnumerator<TItem> IEnumerable<TItem>.GetEnumerator() => Walk(this);

    readonly IEnumerator IEnumerable.GetEnumerator() => Walk(this);

    private static IEnumerator<TItem> Walk(Indexed<TSource, TItem> items)
    {
        while (items.MoveNext())
            yield return items.Current;
    }
}
