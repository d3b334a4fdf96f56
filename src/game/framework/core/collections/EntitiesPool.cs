/*
 * Fills one array from the front, with _freeIndex as both the count and the next free slot.
 */
namespace MapRoom.Framework;

/// <summary>A fixed-capacity list that never allocates after its creation.</summary>
public sealed class EntitiesPool<T>(int capacity) : BaseObject, IReadOnlyEntitiesCollection<T>
{
    private readonly T[] _entities = new T[capacity];
    private int _freeIndex;

    public int entitiesTotal => _freeIndex;

    /// <summary>
    /// Checked only against the capacity, so callers must stay below entitiesTotal.
    /// </summary>
    public T this[int index] => _entities[index];

    /// <summary>
    /// Old entries stay in the array, and stay referenced, until new ones overwrite them.
    /// </summary>
    public void Clear() => _freeIndex = 0;

    public void AddEntity(T entity)
    {
        if (_freeIndex == _entities.Length)
            throw new IndexOutOfRangeException("Memory pool capacity exceeded. Please increase initial pool capacity.");
        _entities[_freeIndex++] = entity;
    }
}
