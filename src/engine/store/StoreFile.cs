namespace MapRoom.Engine.Storage;

/// <summary>The store's file.</summary>
public sealed class StoreFile(string path)
{
    public string Path => path;

    public Dictionary<string, object> Read() => throw new NotImplementedException();

    public void Write(KeyValuePair<string, object>[] values) => throw new NotImplementedException();

    public void Wait() => throw new NotImplementedException();
}
