/*
 * Exposes a count and an indexer, for reading without an enumerator.
 */
namespace MapRoom.Framework;

public interface IReadOnlyEntitiesCollection<out T>
{
    int entitiesTotal { get; }

    T this[int index] { get; }
}
