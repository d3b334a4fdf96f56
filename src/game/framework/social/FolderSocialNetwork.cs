using System.Diagnostics;
using MapRoom.Engine.Hosts;
using MapRoom.Profile;

namespace MapRoom.Framework;

/// <summary>
/// The desktop's cloud: a folder that the player has named. It may lie on a slow network drive, so the disk work runs on the thread
/// pool, one job after another, and is answered in a later frame.
/// </summary>
public sealed class FolderSocialNetwork(CloudFolder folder, IProfile profile, IAsyncProcessor asyncProcessor, IHost host, Store store)
    : BaseObject, IPlatformSocialNetwork, IDisposable
{
    private const string LastUploadKey = "CLOUD_LAST_UPLOAD";
    private static readonly TimeSpan ExitTimeout = TimeSpan.FromSeconds(5);
    private Task _lastJob = Task.CompletedTask;

    public event Action? OnLoggedOut;

    /// <summary>How long the game waits for the disk before it treats the folder as unreachable.</summary>
    public TimeSpan patience { get; init; } = TimeSpan.FromSeconds(15);

    public bool available => true;

    /// <summary>A term, which labels translate.</summary>
    public string socialNetworkName => "remote_saves/ID_CLOUD";

    public string? socialUserName => loggedIn ? folder.name : null;
    public string? socialUserId { get; private set; }
    public bool loggedIn => socialUserId != null;

    public void Login(PlatformSocialNetworkLoginResultDelegate? loggedInCallback)
    {
        var ownAccountId = profile.userSocialId;
        Run(() => folder.OpenAccount(ownAccountId), otherwise: null, accountId =>
        {
            socialUserId = accountId;
            loggedInCallback?.Invoke(loggedIn, socialUserName, socialUserId);
        });
    }

    public void Logout()
    {
        socialUserId = null;
        OnLoggedOut?.Invoke();
    }

    public void ReadRemoteSave(RemoteSaveReadDelegate? saveLoadedCallback)
    {
        byte[]? save = null;
        RunInAccount(() => save = folder.ReadSave(), success => saveLoadedCallback?.Invoke(success, save));
    }

    public void WriteRemoteSaves(byte[] progress, RemoteSaveWrittenDelegate? saveUploadedCallback)
    {
        byte[] copy = [.. progress]; // the profile reuses its buffer
        var lastUploadHash = store.Get(LastUploadKey, "");
        store.Set(LastUploadKey, CloudFolder.HashOf(copy)); // now, since an upload at exit never calls back
        RunInAccount(() => folder.WriteSave(copy, lastUploadHash), success =>
        {
            if (!success)
                store.Set(LastUploadKey, lastUploadHash);
            saveUploadedCallback?.Invoke(success);
        });
    }

    /// <summary>Lets the last upload finish.</summary>
    public void Dispose() => _lastJob.Wait(ExitTimeout);

    /// <summary>
    /// A folder that fails, has vanished or has changed its owner ends the session: the game must not claim a backup, and offers to
    /// reconnect.
    /// </summary>
    private void RunInAccount(Action job, Action<bool> completed)
    {
        var accountId = socialUserId;
        Run(() => TryInAccount(accountId, job), otherwise: false, success =>
        {
            if (!success && socialUserId == accountId)
                Logout();
            completed(success);
        });
    }

    private bool TryInAccount(string? accountId, Action job)
    {
        if (accountId == null || folder.FindAccountId() != accountId)
            return false;
        job();
        return true;
    }

    private void Run<T>(Func<T> job, T otherwise, Action<T> completed)
    {
        var running = _lastJob.ContinueWith(_ => Try(job, otherwise), TaskScheduler.Default);
        _lastJob = running;
        asyncProcessor.StartRoutine(Await(running, otherwise, completed));
    }

    /// <summary>A job that is given up still holds up the later ones, so that an old save never lands on a newer one.</summary>
    private IEnumerator Await<T>(Task<T> job, T otherwise, Action<T> completed)
    {
        var start = Stopwatch.GetTimestamp();
        do
            yield return null;
        while (!job.IsCompleted && !host.HasOwnTime && Stopwatch.GetElapsedTime(start) < patience);
        var isAnswered = job.Wait(host.HasOwnTime ? patience : TimeSpan.Zero);
        if (!isAnswered)
            Log.Line($"The cloud folder has not answered for {patience.TotalSeconds} s");
        completed(isAnswered ? job.Result : otherwise);
    }

    private static T Try<T>(Func<T> job, T otherwise)
    {
        try
        {
            return job();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Line($"The cloud folder cannot be used: {error.Message}");
            return otherwise;
        }
        catch (Exception error) // the caller waits for an answer, and the game's end for the last job
        {
            Log.Error("cloud folder", error);
            return otherwise;
        }
    }
}
