namespace MapRoom.Framework;

/// <summary>Lets <c>foreach</c> walk a collection that has a count and an indexer, without allocating. The count is read once.</summary>
public struct Indexed<TSource, TItem>(TSource source, int count, Func<TSource, int, TItem> itemAt) : IEnumerable<TItem>
{
    private int _index = -1;

#pragma warning disable IDE1006 // foreach asks for this name
    public readonly TItem Current => itemAt(source, _index);
#pragma warning restore IDE1006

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
