namespace MapRoom.Desktop;

/// <summary>Where the player's progress and the log lie. One game at a time uses them, or the later one would undo the other's progress.</summary>
internal sealed class DataFolder
{
    private readonly string _path;
    private FileStream? _lock;

    public DataFolder(string? path)
    {
        _path = path ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Map Room");
        Directory.CreateDirectory(_path);
    }

    public string StorePath => Path.Combine(_path, "progress.store");

    public string LogPath => Path.Combine(_path, "log.txt");

    public bool TryLock()
    {
        try
        {
            _lock ??= new FileStream(Path.Combine(_path, "running.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }
}
