using System.Text.Json;

namespace MapRoom.Profile;

/// <summary>Each collection is one entry of the store: a JSON object of texts.</summary>
public sealed class LocalDisk(Store store) : BaseObject, IDeviceDisk
{
    private const string DamagedSuffix = "_damaged";

    public bool hasBufferedData { get; private set; }

    public void Read(string collection, DataReadFromDiskDelegate readCallback) => readCallback(ReadEntry(collection));

    public void WriteToBuffer(string collection, string key, string value) =>
        WriteToBuffer(collection, new Dictionary<string, string> { [key] = value });

    public void WriteToBuffer(string collection, IReadOnlyDictionary<string, string> changes)
    {
        var values = ReadEntry(collection);
        foreach (var (key, value) in changes)
            values[key] = value;
        store.Set(EntryOf(collection), JsonSerializer.Serialize(values));
        hasBufferedData = true;
    }

    public void Flush()
    {
        store.Flush();
        hasBufferedData = false;
    }

    public void Clear(IEnumerable<string> collections, DataClearedFromDiskDelegate? clearedCallback)
    {
        foreach (var collection in collections)
            store.Remove(EntryOf(collection));
        clearedCallback?.Invoke(success: true);
    }

    private static string EntryOf(string collection) => "collection_" + collection;

    private Dictionary<string, string> ReadEntry(string collection)
    {
        var text = store.Get(EntryOf(collection), "{}");
        try
        {
            var values = JsonSerializer.Deserialize<Dictionary<string, string?>>(text);
            if (values != null && !values.ContainsValue(null))
                return values!;
        }
        catch (JsonException)
        {
            // Reported below, like an object with non-string values.
        }
        return StartAfresh(collection, text);
    }

    /// <summary>Keeps the damaged text for recovery and lets the player continue without it.</summary>
    private Dictionary<string, string> StartAfresh(string collection, string damaged)
    {
        Log.Error($"the stored {collection} is damaged; it is kept as {EntryOf(collection)}{DamagedSuffix} and a fresh one starts");
        store.Set(EntryOf(collection) + DamagedSuffix, damaged);
        store.Remove(EntryOf(collection));
        return [];
    }
}
