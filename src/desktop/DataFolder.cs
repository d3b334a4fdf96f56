namespace MapRoom.Desktop;

/// <summary>
/// The folder of the store and the log. It is locked, because a second instance would overwrite the first one's progress.
/// </summary>
internal sealed class DataFolder : IDisposable
{
    /// <summary>The HResults of a sharing violation on Linux, macOS and Windows.</summary>
    private static readonly int[] SharingErrors = [11, 35, unchecked((int)0x80070020)];

    private readonly string _path;
    private FileStream? _lock;

    public DataFolder(string? path)
    {
        _path = path ?? Path.Combine(UserData, "Map Room");
    }

    /// <summary>Without DoNotVerify the path is empty for a new user whose data folder does not exist yet.</summary>
    private static string UserData =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);

    /// <summary>Whether the folder is deleted when the game ends.</summary>
    public bool IsTemporary { get; private set; }

    public string StorePath => Path.Combine(_path, "progress.store");

    public string LogPath => Path.Combine(_path, "log.txt");

    public static DataFolder CreateTemporary() => new(Directory.CreateTempSubdirectory("maproom-").FullName) { IsTemporary = true };

    /// <summary>False while another game runs. A folder that cannot be written needs no lock; the game itself tells the player.</summary>
    public bool TryLock()
    {
        try
        {
            Directory.CreateDirectory(_path);
            _lock = new FileStream(Path.Combine(_path, "running.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (IOException error) when (SharingErrors.Contains(error.HResult))
        {
            return false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return true;
        }
    }

    /// <summary>Leaves a temporary folder behind, for the log of a game that has failed.</summary>
    public void Keep() => IsTemporary = false;

    public void Dispose()
    {
        _lock?.Dispose();
        if (IsTemporary)
            Directory.Delete(_path, recursive: true);
    }
}
