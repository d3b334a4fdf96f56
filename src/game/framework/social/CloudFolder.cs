using System.Security.Cryptography;
using MapRoom.Profile;

namespace MapRoom.Framework;

/// <summary>
/// The files of a folder that a sync program may mirror: an account id and one saved game. Every method blocks on the disk and throws
/// when it fails. The folder itself is never created, since a missing one may be a drive that is not mounted.
/// </summary>
public sealed class CloudFolder(string path)
{
    public const string AccountFile = "account_id";

    /// <summary>ZX8 is the game's code name. Players' backups bear it, so it has to stay.</summary>
    public const string SaveFile = "zx8_user_progress";

    private const string PathKey = "CLOUD_FOLDER";
    private const int HashLength = 16;

    public string name => Path.GetFileName(path) is { Length: > 0 } last ? last : path;

    private string accountPath => Path.Combine(path, AccountFile);
    private string savePath => Path.Combine(path, SaveFile);

    /// <summary>An empty path forgets the folder.</summary>
    public static void Remember(Store store, string path)
    {
        if (string.IsNullOrWhiteSpace(path))
            store.Remove(PathKey);
        else
            store.Set(PathKey, Path.TrimEndingDirectorySeparator(Path.GetFullPath(path)));
    }

    public static CloudFolder? FindRemembered(Store store) => store.Has(PathKey) ? new CloudFolder(store.Get(PathKey, "")) : null;

    /// <summary>
    /// Proves that an upload can succeed and returns the folder's account id. Without one, the folder belongs to the profile that its
    /// save holds: a sync program may deliver the save first. An unused folder takes the player's own id, so that a backup can move.
    /// </summary>
    public string OpenAccount(string? ownAccountId)
    {
        ProveWritable();
        var save = ReadSave();
        if (FindAccountId() is { } known)
            return known;
        var owner = save is { Length: > 0 } ? CloudPayload.FindAccountId(save) : ownAccountId;
        var accountId = string.IsNullOrEmpty(owner) ? Guid.NewGuid().ToString("N") : owner;
        Replace(accountPath, System.Text.Encoding.UTF8.GetBytes(accountId));
        return accountId;
    }

    public string? FindAccountId() => File.Exists(accountPath) && File.ReadAllText(accountPath).Trim() is { Length: > 0 } id ? id : null;

    /// <summary>Null when the account has no save yet.</summary>
    public byte[]? ReadSave()
    {
        try
        {
            return File.ReadAllBytes(savePath);
        }
        catch (FileNotFoundException)
        {
            return null;
        }
    }

    public static string HashOf(byte[] save) => Convert.ToHexStringLower(SHA256.HashData(save))[..HashLength];

    /// <summary>
    /// Any save but this computer's last upload is kept under another name before it is overwritten. It may be all that is left of
    /// another computer's progress, for example when the sync program delivers it after a new installation has connected.
    /// </summary>
    public void WriteSave(byte[] save, string lastUploadHash)
    {
        if (ReadSave() is { Length: > 0 } existing && HashOf(existing) != lastUploadHash && !existing.SequenceEqual(save))
            Replace($"{savePath}.replaced-{HashOf(existing)}", existing);
        Replace(savePath, save);
    }

    /// <summary>A full disk still takes an empty file.</summary>
    private void ProveWritable()
    {
        using var probe = File.Create(NewTemporaryPath(), bufferSize: 1, FileOptions.DeleteOnClose);
        probe.WriteByte(0);
    }

    /// <summary>Renames a complete file into place, so that neither a crash nor a sync program sees half of one.</summary>
    private void Replace(string target, byte[] bytes)
    {
        var temporary = NewTemporaryPath();
        try
        {
            using (var file = new FileStream(temporary, FileMode.CreateNew, FileAccess.Write))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }
            BusyFile.Move(temporary, target);
        }
        finally
        {
            File.Delete(temporary);
        }
    }

    /// <summary>Unique, because two computers may write to one shared folder.</summary>
    private string NewTemporaryPath() => Path.Combine(path, $".{Guid.NewGuid():N}.tmp");
}
