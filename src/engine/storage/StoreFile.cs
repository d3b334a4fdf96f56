using System.Security.Cryptography;
using MapRoom.Engine.Logging;

namespace MapRoom.Engine.Storage;

/// <summary>
/// The store's file, replaced atomically: a new file is written, fsynced and renamed, and the previous one is kept. A crash leaves
/// the old state or the new one; a corrupt file falls back to the previous one.
/// </summary>
public sealed class StoreFile(string path)
{
    private readonly Lock _lock = new();
    private KeyValuePair<string, object>[]? _waiting;
    private Task _writing = Task.CompletedTask;

    /// <summary>Why the last state is not on the disk; null when it is.</summary>
    public string? Problem { get; private set; }

    private string New => path + ".new";
    private string Previous => path + ".previous";

    /// <summary>Where the damaged files lie when not one state could be read; otherwise null.</summary>
    public string? LostIn { get; private set; }

    /// <summary>The newest intact state; an empty one at the first start and when everything is damaged.</summary>
    public Dictionary<string, object> Read()
    {
        var wasSaved = File.Exists(path) || File.Exists(Previous);
        if (TryRead(path) is { } values)
            return values;
        if (TryRead(New) is { } complete)
        {
            TryMove(New, path); // the crash came between two renames
            return complete;
        }
        if (TryRead(Previous) is { } older)
            return older;
        LostIn = wasSaved ? Path.GetDirectoryName(Path.GetFullPath(path)) : null;
        return [];
    }

    /// <summary>Writes in the background. Snapshots that arrive faster than the disk takes them are coalesced.</summary>
    public void Write(KeyValuePair<string, object>[] values)
    {
        lock (_lock)
        {
            var isIdle = _waiting == null;
            _waiting = values;
            if (isIdle)
                _writing = _writing.ContinueWith(_ => WriteWaiting(), TaskScheduler.Default);
        }
    }

    /// <summary>Returns when everything is on the disk.</summary>
    public void Wait()
    {
        Task writing;
        lock (_lock)
            writing = _writing;
        writing.Wait();
    }

    private void WriteWaiting()
    {
        KeyValuePair<string, object>[] values;
        lock (_lock)
        {
            values = _waiting!;
            _waiting = null;
        }
        try
        {
            Replace(StoreFormat.Write(values));
            Problem = null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"store {path}: not saved", error); // a full disk must not end the game; the next change tries again
            Problem = error.Message;
        }
    }

    private void Replace(byte[] state)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var file = new FileStream(New, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            file.Write(SHA256.HashData(state));
            file.Write(state);
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path))
            BusyFile.Move(path, Previous);
        BusyFile.Move(New, path);
    }

    /// <summary>Null when the file is missing or corrupt. An I/O error throws, since going on would overwrite a good file.</summary>
    private static Dictionary<string, object>? TryRead(string file)
    {
        if (!File.Exists(file))
            return null;
        var bytes = File.ReadAllBytes(file);
        if (IsWhole(bytes) && StoreFormat.TryRead(bytes.AsMemory(SHA256.HashSizeInBytes)) is { } values)
            return values;
        Log.Error($"store {file}: damaged, the state before it is taken");
        TryMove(file, file + ".damaged"); // otherwise the next write would rotate it over the good previous file
        return null;
    }

    /// <summary>Tidying up must not keep a read-only folder from being read.</summary>
    private static void TryMove(string from, string to)
    {
        try
        {
            File.Move(from, to, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"store {from}: not renamed", error);
        }
    }

    private static bool IsWhole(ReadOnlySpan<byte> bytes) => bytes.Length >= SHA256.HashSizeInBytes
        && SHA256.HashData(bytes[SHA256.HashSizeInBytes..]).AsSpan().SequenceEqual(bytes[..SHA256.HashSizeInBytes]);
}
