namespace MapRoom.Framework;

/// <summary>The live objects of one stretch of the game. It is locked, because finalizers remove objects from their own thread.</summary>
public sealed class MemorySection(int id, string name)
{
    private readonly Dictionary<uint, Type> _sectionObjects = [];
    private readonly Dictionary<Type, int> _objectsAmounts = [];
    private readonly Lock _lock = new();

    public int id { get; } = id;
    public string name { get; } = name;

    /// <summary>One line for each type that has live objects.</summary>
    public string content
    {
        get
        {
            lock (_lock)
                return string.Concat(_objectsAmounts.Where(pair => pair.Value > 0).Select(pair => $"{pair.Key.Name} - {pair.Value}\n"));
        }
    }

    public void AddObject(uint objectId, Type type)
    {
        lock (_lock)
        {
            if (_sectionObjects.TryAdd(objectId, type))
                _objectsAmounts[type] = _objectsAmounts.GetValueOrDefault(type) + 1;
            else
                Log.Warning($"Wrong memory section state. The object with same id {objectId} has been already added!!!");
        }
    }

    public void RemoveObject(uint objectId)
    {
        lock (_lock)
        {
            if (_sectionObjects.Remove(objectId, out var type))
                _objectsAmounts[type]--;
            else
                Log.Warning($"Wrong memory section state. Try to remove unknown object with id {objectId}!!!");
        }
    }
}
