namespace MapRoom.Profile;

public delegate void DataReadFromDiskDelegate(IReadOnlyDictionary<string, string> data);

public delegate void DataClearedFromDiskDelegate(bool success);

/// <summary>Named collections of keys and values on this device.</summary>
public interface IDeviceDisk
{
    void Read(string collection, DataReadFromDiskDelegate readCallback);

    void WriteToBuffer(string collection, string key, string value);

    /// <summary>Each write costs the size of the whole collection, so many keys belong into one.</summary>
    void WriteToBuffer(string collection, IReadOnlyDictionary<string, string> changes);

    /// <summary>Whether something was written since the last flush.</summary>
    bool hasBufferedData { get; }

    void Flush();

    void Clear(IEnumerable<string> collections, DataClearedFromDiskDelegate? clearedCallback);
}
