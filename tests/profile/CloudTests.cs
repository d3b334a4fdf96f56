using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Profile;

/// <summary>Two installations on one cloud folder, played through their windows.</summary>
[Collection("Screens")]
public sealed class CloudTests : IDisposable
{
    private const string Menu = nameof(MainMenuWidget), Settings = nameof(SettingsWidget), Conflict = nameof(ProfileConflictResolverWidget);
    private const string Offer = nameof(SaveTypeSelectorWidget), Reinstall = nameof(ContinueGameActionSelectorWidget);
    private readonly string _root = Directory.CreateTempSubdirectory("cloud-").FullName;
    private TestedGame _game = null!;

    public CloudTests() => Directory.CreateDirectory(Folder);

    private string Folder => Path.Combine(_root, "Backup");
    private string SavePath => Path.Combine(Folder, CloudFolder.SaveFile);
    private string AccountPath => Path.Combine(Folder, CloudFolder.AccountFile);
    private string[] ReplacedSaves => Directory.GetFiles(Folder, CloudFolder.SaveFile + ".replaced-*");
    private IProfile Profile => _game.Get<IProfile>();

    [Fact]
    public void A_new_installation_continues_the_progress_of_the_old_one_and_is_asked_only_once()
    {
        Start(Installation(level: 2, gold: 7), Menu);
        Connect(Settings);
        Assert.Equal("Backing up to the cloud Backup", _game.TextOf("SettingsWidget/socialNetworkItem"));
        Earn(gold: 70);

        var fresh = EmptyInstallation();
        Start(fresh, Reinstall);
        Click(Reinstall + "/continueGame", Menu);

        Assert.Equal((2, "70"), (Profile.userLevel, _game.TextOf("MetaResourcesItem/goldLabel")));
        Start(fresh, Menu);
        Assert.True(_game.Get<IRemoteSaves>().activated);
        Assert.Equal([CloudFolder.AccountFile, CloudFolder.SaveFile], Directory.GetFiles(Folder).Select(Path.GetFileName).Order());
    }

    [Theory]
    [InlineData("local", 5, "en")]
    [InlineData("remote", 9000, "ru")]
    public void A_conflict_leaves_the_chosen_progress_on_both_sides(string side, int gold, string language)
    {
        PutIntoCloud(level: 2, gold: 9000);
        Start(Installation(level: 1, gold: 5), Menu, language);
        Connect(Conflict);
        Assert.EndsWith(": 5", _game.TextOf(Conflict + "/local/gold"), StringComparison.Ordinal);
        Assert.EndsWith(" 2", _game.TextOf(Conflict + "/remote/level"), StringComparison.Ordinal);

        _game.Press(Key.Escape);
        Click($"{Conflict}/{side}", Conflict);
        Click(Conflict + "/confirm", "QuestionDialog");
        Click("QuestionDialog/no", Conflict);
        Click(Conflict + "/confirm", "QuestionDialog");
        Click("QuestionDialog/yes", Settings);

        Assert.Equal((gold, gold), (Profile.goldTotal, ReadCloud().goldTotal));
        Assert.True(_game.Get<IRemoteSaves>() is { activated: true, synchronizationCompleted: true });
        Click("SettingsWidget/close", Menu);
        Click("MainMenuWidget/CountriesUnlockButton", nameof(CountriesUnlockWidget));
    }

    [Fact]
    public void A_conflict_that_was_left_open_comes_back_at_the_next_start()
    {
        PutIntoCloud(level: 2, gold: 9);
        var store = Installation(level: 1, gold: 5);
        Start(store, Menu);
        Connect(Conflict);

        Start(store, Conflict);

        Assert.Equal((5, 9), (Profile.goldTotal, ReadCloud().goldTotal));
    }

    [Fact]
    public void Progress_made_before_the_folder_was_named_is_not_replaced_unasked()
    {
        PutIntoCloud(level: 5, gold: 9);
        var store = Installation(level: 2, gold: 5);
        store.Remove(ContinueReinstalledGameRequest.AnsweredKey);
        Start(store, Reinstall, "ru");

        Click(Reinstall + "/continueGame", Conflict);
    }

    [Fact]
    public void An_unfinished_first_battle_is_not_replaced_unasked()
    {
        PutIntoCloud(level: 5, gold: 9);
        Start(EmptyInstallation(), Reinstall);
        _game.Get<IBattleProgressStorage>().SaveBattleConfig("Europe", "Europe1939", EuropeNation.France, 0, -1);

        Click(Reinstall + "/continueGame", Conflict);
    }

    [Fact]
    public void A_missing_folder_is_told_and_gets_the_progress_when_it_is_back()
    {
        var store = ConnectedInstallation();
        Directory.Move(Folder, Folder + "-away");
        Start(store, "QuestionDialog");
        Click("QuestionDialog/yes", "MessageDialog");
        Assert.Contains("cannot be used", _game.TextOf("MessageDialog/label"), StringComparison.Ordinal);
        Click("MessageDialog/close", Menu);
        Profile.goldTotal = 70;

        Directory.Move(Folder + "-away", Folder);
        Connect(Settings);

        Assert.Equal(70, ReadCloud().goldTotal);
    }

    [Fact]
    public void A_failed_upload_is_told_and_stays_owed()
    {
        var store = ConnectedInstallation();
        File.Delete(SavePath);
        Directory.CreateDirectory(SavePath); // refuses the upload like a full disk

        Earn(gold: 70);

        Assert.True(_game.Get<IRemoteSaves>().connectionLost);
        Start(store, "QuestionDialog");
        Click("QuestionDialog/yes", "MessageDialog");
        Directory.Delete(SavePath);
        Start(store, Menu);
        Assert.Equal(70, ReadCloud().goldTotal);
        Assert.Empty(ReplacedSaves);
    }

    [Fact]
    public void Open_settings_stop_speaking_of_a_backup_when_an_upload_fails()
    {
        ConnectedInstallation();
        File.Delete(SavePath);
        Directory.CreateDirectory(SavePath);

        Earn(gold: 70);

        Assert.Equal("Connect to the cloud", _game.TextOf("SettingsWidget/socialNetworkItem"));
    }

    [Fact]
    public void A_folder_s_long_name_stays_in_its_row()
    {
        var folder = Directory.CreateDirectory(Path.Combine(_root, "Backups of my games on the old computer in the study"));
        var store = Installation(level: 2, gold: 5);
        CloudFolder.Remember(store, folder.FullName);
        Start(store, Menu);

        Connect(Settings);
    }

    [Fact]
    public void Progress_made_without_the_folder_is_uploaded_at_the_next_start()
    {
        var store = ConnectedInstallation();
        Directory.Move(Folder, Folder + "-away");
        Start(store, "QuestionDialog");
        Earn(gold: 70);

        Directory.Move(Folder + "-away", Folder);
        Start(store, Menu);

        Assert.Equal(70, ReadCloud().goldTotal);
    }

    [Fact]
    public void A_save_without_its_account_file_still_belongs_to_its_player()
    {
        var store = ConnectedInstallation();
        var account = File.ReadAllText(AccountPath);
        File.Delete(AccountPath);

        Start(store, Menu);

        Assert.True(_game.Get<IRemoteSaves>().activated);
        Assert.Equal(account, File.ReadAllText(AccountPath));
    }

    [Fact]
    public void A_half_synced_save_gets_no_account()
    {
        var store = ConnectedInstallation();
        File.Delete(AccountPath);
        File.WriteAllBytes(SavePath, File.ReadAllBytes(SavePath)[..100]);

        Start(store, "QuestionDialog");
        Click("QuestionDialog/yes", "MessageDialog");

        Assert.False(File.Exists(AccountPath));
    }

    [Fact]
    public void A_foreign_account_is_told_and_never_written_to()
    {
        var store = ConnectedInstallation();
        var before = File.ReadAllBytes(SavePath);
        File.WriteAllText(AccountPath, "somebody else");
        Earn(gold: 70);

        Start(store, "QuestionDialog");
        Click("QuestionDialog/yes", "MessageDialog");

        Assert.Contains("another player", _game.TextOf("MessageDialog/label"), StringComparison.Ordinal);
        Assert.Equal(before, File.ReadAllBytes(SavePath));
        Assert.Equal(70, Profile.goldTotal);
    }

    [Fact]
    public void A_damaged_file_is_told_and_both_sides_stay_as_they_are()
    {
        File.WriteAllText(AccountPath, "me");
        File.WriteAllText(SavePath, "not a profile");
        Start(Installation(level: 2, gold: 5), Menu);

        Connect("MessageDialog");

        Assert.Contains("cannot be read", _game.TextOf("MessageDialog/label"), StringComparison.Ordinal);
        Click("MessageDialog/close", Settings);
        Assert.Equal("Connect to the cloud", _game.TextOf("SettingsWidget/socialNetworkItem"));
        Assert.Equal((5, "not a profile"), (Profile.goldTotal, File.ReadAllText(SavePath)));
        Assert.False(_game.Get<IRemoteSaves>().synchronizationCompleted);
    }

    [Fact]
    public void The_backup_moves_to_an_empty_folder()
    {
        var store = ConnectedInstallation();
        Array.ForEach(Directory.GetFiles(Folder), File.Delete);

        Start(store, Menu);

        Assert.Equal(5, ReadCloud().goldTotal);
    }

    [Fact]
    public void A_copy_that_is_replaced_unasked_by_a_computer_that_is_ahead_can_be_recovered()
    {
        PutIntoCloud(level: 1, gold: 9000);

        ConnectedInstallation();

        Assert.Equal(5, ReadCloud().goldTotal);
        Assert.Equal(9000, Read(Assert.Single(ReplacedSaves)).goldTotal);
    }

    [Fact]
    public void A_save_that_the_sync_program_delivers_late_is_kept_and_own_saves_are_not()
    {
        var store = ConnectedInstallation();
        Start(store, Menu);
        Earn(gold: 6);
        Assert.Empty(ReplacedSaves);

        PutIntoCloud(level: 9, gold: 9000);
        Earn(gold: 7);
        Earn(gold: 8);

        Assert.Equal(8, ReadCloud().goldTotal);
        Assert.Equal(9, Read(Assert.Single(ReplacedSaves)).userLevel);
    }

    [Fact]
    public void An_upload_writes_the_bytes_it_was_given_and_nothing_after_a_logout()
    {
        ConnectedInstallation();
        var cloud = _game.Get<IPlatformSocialNetwork>();
        var results = new List<bool>();
        byte[] buffer = [1];

        cloud.WriteRemoteSaves(buffer, results.Add);
        cloud.WriteRemoteSaves(buffer, results.Add); // waits for the first one's disk work
        buffer[0] = 2;
        cloud.Logout();
        cloud.WriteRemoteSaves(buffer, results.Add);
        _game.Pass(0.1f);

        Assert.Equal([true, true, false], results);
        Assert.Equal([1], File.ReadAllBytes(SavePath));
    }

    [Fact]
    public void The_cloud_is_offered_at_levels_3_and_7()
    {
        var store = Installation(level: 3, gold: 5);
        Start(store, Offer, "ru");
        Click(Offer + "/offlineSaves", Offer);
        Click(Offer + "/confirm", Menu);
        Profile.userLevel = 6;
        Start(store, Menu);
        Assert.False(File.Exists(SavePath));

        Profile.userLevel = 7;
        Start(store, Offer);
        Click(Offer + "/confirm", Menu);

        Assert.Equal(7, ReadCloud().userLevel);
    }

    [Fact]
    public void A_forgotten_folder_is_never_spoken_of()
    {
        var store = ConnectedInstallation();
        Profile.userLevel = 7;
        CloudFolder.Remember(store, "");

        Start(store, Menu);
        Click("MainMenuWidget/SettingsButton", Settings);

        Assert.False(_game.IsShown("SettingsWidget/socialNetworkItem"));
    }

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_root, recursive: true);
    }

    private static UserProfile ProfileIn(Store store, int level, int gold) =>
        new(new LocalDisk(store)) { userLevel = level, goldTotal = gold, startTutorialCompleted = true };

    private Store EmptyInstallation()
    {
        var store = new Store();
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        CloudFolder.Remember(store, Folder);
        return store;
    }

    private Store Installation(int level, int gold)
    {
        var store = EmptyInstallation();
        store.Set(ContinueReinstalledGameRequest.AnsweredKey, true);
        ProfileIn(store, level, gold);
        return store;
    }

    private Store ConnectedInstallation()
    {
        Start(Installation(level: 2, gold: 5), Menu);
        Connect(Settings);
        return _game.Store;
    }

    private void PutIntoCloud(int level, int gold) => File.WriteAllBytes(SavePath, ProfileIn(new Store(), level, gold).ToBinary());

    private void Earn(int gold)
    {
        Profile.goldTotal = gold;
        _game.Pass(0.1f);
    }

    private UserProfile ReadCloud() => Read(SavePath);

    private static UserProfile Read(string path)
    {
        var copy = new UserProfile(new LocalDisk(new Store()));
        copy.InitializeFrom(File.ReadAllBytes(path));
        return copy;
    }

    /// <summary>Ends the running game first.</summary>
    private void Start(Store store, string window, string language = "en")
    {
        _game?.Dispose();
        _game = new TestedGame(store, isNewcomer: true);
        _game.Get<TextBook>().SetLanguage(language);
        Expect(window);
    }

    private void Connect(string window)
    {
        Click("MainMenuWidget/SettingsButton", Settings);
        Click("SettingsWidget/connectSocialNetworkButton", window);
    }

    private void Click(string path, string window)
    {
        _game.Click(path);
        Expect(window);
    }

    private void Expect(string window)
    {
        _game.WaitForWindow(window);
        _game.Pass(0.3f);
        Assert.Equal(window, _game.TopWindow);
        Assert.Empty(CutTexts.In(_game.Get<GuiScreen>().Root));
    }
}
