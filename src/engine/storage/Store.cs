namespace MapRoom.Engine.Storage;

/// <summary>
/// A persistent key-value store of strings, integers, flags and blobs, held in memory. Changes are written together at the end of
/// their frame. Without a file it is memory-only, which suits tests.
/// </summary>
public sealed class Store(StoreFile? file = null)
{
    private readonly Dictionary<string, object> _values = file?.Read() ?? [];
    private bool _hasChanged;

    /// <summary>Why the last changes are not on the disk; null when they are.</summary>
    public string? Problem => file?.Problem;

    /// <summary>The folder of the damaged files when nothing could be read from them; otherwise null.</summary>
    public string? LostIn => file?.LostIn;

    public bool Has(string key) => _values.ContainsKey(key);

    public string Get(string key, string otherwise) => _values.GetValueOrDefault(key) as string ?? otherwise;

    public int Get(string key, int otherwise) => _values.GetValueOrDefault(key) is int number ? number : otherwise;

    public bool Get(string key, bool otherwise) => Get(key, otherwise ? 1 : 0) != 0;

    public byte[]? GetBytes(string key) => _values.GetValueOrDefault(key) as byte[];

    public void Set(string key, string value) => Put(key, value);

    public void Set(string key, int value) => Put(key, value);

    public void Set(string key, bool value) => Put(key, value ? 1 : 0);

    /// <summary>The store takes ownership of the array: do not modify it afterwards.</summary>
    public void Set(string key, byte[] value) => Put(key, value);

    public void Remove(string key) => _hasChanged |= _values.Remove(key);

    /// <summary>Writes a snapshot in the background if anything has changed.</summary>
    public void Flush()
    {
        if (!_hasChanged)
            return;
        _hasChanged = false;
        file?.Write([.. _values]);
    }

    /// <summary>Returns when everything is on the disk.</summary>
    public void Close()
    {
        _hasChanged |= Problem != null;
        Flush();
        file?.Wait();
    }

    private void Put(string key, object value)
    {
        if (_values.TryGetValue(key, out var known) && known.Equals(value))
            return;
        _values[key] = value;
        _hasChanged = true;
    }
}
