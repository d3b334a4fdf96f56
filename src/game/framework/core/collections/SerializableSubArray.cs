/*
 * Wraps one row, whose array may be null: length is then 0, and the indexer throws. Copies of the
 * struct share the array, so a value set through one shows in the others.
 */
namespace MapRoom.Framework;

/// <summary>One row of an array of rows.</summary>
public readonly record struct SerializableSubArray<T>(T[]? values)
{
    public SerializableSubArray(int size) : this(new T[size])
    {
    }

    public int length => values?.Length ?? 0;

    public T this[int index]
    {
        get => values![index];
        set => values![index] = value;
    }

    public IReadOnlyList<T>? ToReadOnlyArray() => values;
}
