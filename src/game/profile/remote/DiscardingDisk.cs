namespace MapRoom.Profile;

/// <summary>Reads as empty and forgets every write, for a profile that lives in memory only.</summary>
internal sealed class DiscardingDisk : BaseObject, IDeviceDisk
{
    public bool hasBufferedData => false;

    public void Read(string collection, DataReadFromDiskDelegate readCallback) => readCallback(new Dictionary<string, string>());

    public void WriteToBuffer(string collection, string key, string value)
    {
    }

    public void WriteToBuffer(string collection, IReadOnlyDictionary<string, string> changes)
    {
    }

    public void Flush()
    {
    }

    public void Clear(IEnumerable<string> collections, DataClearedFromDiskDelegate? clearedCallback)
    {
    }
}
