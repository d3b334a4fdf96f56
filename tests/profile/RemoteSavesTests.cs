using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Profile;

public sealed class RemoteSavesTests
{
    private const string Account = "me";
    private readonly Store _store = new();
    private readonly Dialogs _dialogs = new();
    private readonly Stub<IProfileConflictResolver> _resolver = new();
    private readonly Stub<IPlatformSocialNetwork> _platform = new();
    private readonly Queue<RemoteSaveWrittenDelegate> _uploads = new();
    private readonly UserProfile _profile;

    public RemoteSavesTests()
    {
        _profile = new UserProfile(new LocalDisk(_store)) { userLevel = 5, experience = 200, goldTotal = 1 };
        var loggedIn = false;
        _platform.With(nameof(IPlatformSocialNetwork.available), true).With(nameof(IPlatformSocialNetwork.socialUserId), Account)
            .Do(nameof(IPlatformSocialNetwork.loggedIn), () => loggedIn)
            .Do(nameof(IPlatformSocialNetwork.Logout), () => loggedIn = false)
            .Do(nameof(IPlatformSocialNetwork.Login),
                (PlatformSocialNetworkLoginResultDelegate done) => done(loggedIn = true, "Me", Account))
            .Do(nameof(IPlatformSocialNetwork.WriteRemoteSaves), (byte[] _, RemoteSaveWrittenDelegate done) => _uploads.Enqueue(done));
    }

    [Theory]
    [InlineData(4, 900, true, 1, false)]
    [InlineData(5, 100, true, 1, false)]
    [InlineData(5, 100, false, 1, false)]
    [InlineData(5, 200, false, 2, false)]
    [InlineData(6, 0, false, 2, false)]
    [InlineData(5, 200, true, 1, true)]
    public void Level_and_experience_decide_the_merge(int level, int experience, bool resolveConflict, int gold, bool isAsked)
    {
        var cloud = new UserProfile(new LocalDisk(new Store())) { userLevel = level, experience = experience, goldTotal = 2 };
        _platform.Do(nameof(IPlatformSocialNetwork.ReadRemoteSave), (RemoteSaveReadDelegate done) => done(success: true, cloud.ToBinary()));
        var saves = Start();
        var isLoaded = false;

        saves.LoadSave(notifyWhenNoRemoteSave: true, resolveConflict, () => isLoaded = true);

        Assert.Equal((gold, isAsked), (_profile.goldTotal, _resolver.Calls.Count == 1));
        Assert.Equal((!isAsked, !isAsked, !isAsked), (isLoaded, saves.activated, saves.synchronizationCompleted));
    }

    [Theory]
    [InlineData(true, true, "remote_saves/ID_CANNOT_FIND_REMOTE_SAVE_FIRST_LAUNCH")]
    [InlineData(true, false, "remote_saves/ID_SEARCH_FOR_SAVED_DATA_WAIT_SCREEN_LABEL")]
    [InlineData(false, false, "remote_saves/ID_CANNOT_READ_REMOTE_SAVE_FIRST_LAUNCH")]
    public void An_empty_account_is_connected_and_an_unreadable_one_is_not(bool isRead, bool notify, string lastDialog)
    {
        _platform.Do(nameof(IPlatformSocialNetwork.ReadRemoteSave), (RemoteSaveReadDelegate done) => done(isRead, binaryData: null));
        var saves = Start();
        var callbacks = 0;

        saves.LoadSave(notify, resolveConflict: true, () => callbacks++);

        Assert.Equal((1, isRead, lastDialog), (callbacks, saves.activated, _dialogs.Shown[^1]));
    }

    [Fact]
    public void Flushes_during_an_upload_become_one_further_upload()
    {
        _profile.ConnectTo(Account);
        var saves = Start();
        saves.Flush();
        saves.Flush();
        saves.Flush();

        Assert.Single(_uploads);
        _uploads.Dequeue()(success: true);
        _uploads.Dequeue()(success: true);
        Assert.Empty(_uploads);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void Only_a_failed_upload_is_repeated_at_the_next_start(bool success, int uploads)
    {
        _profile.ConnectTo(Account);
        Start().Flush();
        _uploads.Dequeue()(success);
        _platform.Object.Logout();

        Start();

        Assert.Equal(uploads, _uploads.Count);
        Assert.Empty(_dialogs.Shown);
    }

    private RemoteSaves Start() =>
        new(_platform.Object, new RemoteSavesProfileAdapter(_profile, _resolver.Object, _dialogs), _dialogs, _store);
}
