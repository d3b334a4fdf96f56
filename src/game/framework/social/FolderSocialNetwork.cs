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

    public void Logout() => socialUserId = null;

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
        RunInAccount(() => folder.WriteSave(copy, lastUploadHash), success => saveUploadedCallback?.Invoke(success));
    }

    /// <summary>Lets the last upload finish.</summary>
    public void Dispose() => _lastJob.Wait(ExitTimeout);

    /// <summary>A folder that has vanished or changed its owner since the sign-in is left alone, and the session ends.</summary>
    private void RunInAccount(Action job, Action<bool> completed)
    {
        var accountId = socialUserId;
        Run(() => TryInAccount(accountId, job), otherwise: Outcome.Failed, outcome =>
        {
            if (outcome == Outcome.AccountGone && socialUserId == accountId)
                Logout();
            completed(outcome == Outcome.Done);
        });
    }

    private Outcome TryInAccount(string? accountId, Action job)
    {
        if (accountId == null || folder.FindAccountId() != accountId)
            return Outcome.AccountGone;
        job();
        return Outcome.Done;
    }

    private void Run<T>(Func<T> job, T otherwise, Action<T> completed)
    {
        var running = _lastJob.ContinueWith(_ => Try(job, otherwise), TaskScheduler.Default);
        _lastJob = running;
        asyncProcessor.StartRoutine(Await(running, completed));
    }

    private IEnumerator Await<T>(Task<T> job, Action<T> completed)
    {
        do
            yield return null;
        while (!job.IsCompleted && !host.HasOwnTime);
        completed(job.Result);
    }

    private static T Try<T>(Func<T> job, T otherwise)
    {
        try
        {
            return job();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Line($"The cloud folder cannot be used: {error.Message}");
            return otherwise;
        }
    }

    private enum Outcome
    {
        Done,
        Failed,
        AccountGone,
    }
}
