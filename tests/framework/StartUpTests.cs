/*
 * Starts the whole game in a TestedGame and follows it from the logo to the menus, a battle or the
 * exit. A test prepares a Store, lets time pass or waits for a window by name, clicks by control
 * path and then reads the services, the errors or the exit code. Where something must survive a
 * restart, two games in turn get the same Store or the same file. AcceptedStore skips the question
 * of consent, and ContentWithout makes a content folder that lacks one file.
 */
using System.Runtime.CompilerServices;
using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Framework;

/// <summary>
/// xUnit does not run tests of one collection in parallel, so the classes named "Screens" take
/// turns.
/// </summary>
[Collection("Screens")]
public sealed class StartUpTests
{
    private const string Menu = "MainMenuWidget";

    [Fact]
    public void A_new_player_sees_the_logo_gives_consent_once_and_reaches_the_menus()
    {
        var store = new Store();
        using (var game = new TestedGame(store))
        {
            game.Pass(0.9f);
            Assert.Null(game.TopWindow);
            game.WaitForWindow("GdrpDialog");
            // The dialog is open but unanswered here, so the key must still be missing and the
            // default 0 comes back.
            Assert.Equal(0, store.Get(SplashScreen.GDPR_ACCEPTED_KEY, 0));
            game.Click("GdrpDialog/accept");
            game.WaitForWindow("LoadingWidget");
            Assert.True(game.Host.IsScreenKeptOn);
            game.WaitForWindow(Menu);
        }

        // The second game reads the consent from the same store. Its first window must therefore
        // be the loading screen, with no dialog before it.
        using var next = new TestedGame(store);
        next.Pass(1.9f);
        Assert.Null(next.TopWindow);
        next.WaitForWindow("LoadingWidget", 1);
        next.WaitForWindow(Menu);
    }

    [Fact]
    public void Every_loading_screen_and_every_click_on_it_shows_another_tip()
    {
        var store = AcceptedStore();
        // The leading 0 is what Get returns for a missing key, so the very first tip is also
        // compared with something.
        var tips = new List<int> { 0 };
        // The four games share one store, so the last tip of one start is known to the next. Each
        // game is disposed at the end of its round, before another one begins.
        for (var start = 0; start < 4; start++)
        {
            using var game = new TestedGame(store);
            game.WaitForWindow("LoadingWidget");
            tips.Add(store.Get("LAST_LOADING_TIP", 0));
            game.Click("LoadingWidget/area");
            tips.Add(store.Get("LAST_LOADING_TIP", 0));
            Assert.False(store.Has("LAST_LOADING_IMAGE"));
        }

        // Each tip is paired with its successor: nine entries give eight pairs, and a pair of
        // equals would put true into the sequence. Tips may come back later, but not twice in a
        // row.
        Assert.DoesNotContain(true, tips.Zip(tips.Skip(1), (one, next) => one == next));
    }

    [Fact]
    public void A_missing_file_is_told_and_ends_the_program_with_an_error()
    {
        // MayFail is set in the tests that expect entries in Errors. The initializer runs after
        // the constructor, so it takes effect only once the game has been built.
        using var game = new TestedGame(AcceptedStore(), contentPath: ContentWithout("configs/countries.json")) { MayFail = true };

        game.WaitForWindow("MessageDialog");
        Assert.Contains(game.Errors, line => line.Contains("configs/countries", StringComparison.Ordinal));
        // Escape dismisses the message, and only then is the exit code compared.
        game.Press(Key.Escape);

        Assert.Equal(LoadingGuard.ExitCode, game.Host.ExitCode);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    public void Progress_that_cannot_be_read_is_told_once_with_its_folder(string language)
    {
        // The long folder name makes the message long in both languages, so the search for cut
        // texts below has something to catch.
        var folder = Path.Combine(Folders.NewTemporary(), "a-name-as-long-as-some-people-have", "Map Room");
        Directory.CreateDirectory(folder);
        var path = Path.Combine(folder, "progress.store");
        // Both the file and its predecessor are broken, so there is no older progress to fall back
        // on.
        File.WriteAllBytes(path, [1]);
        File.WriteAllBytes(path + ".previous", [2]);
        using (var game = new TestedGame(new Store(new StoreFile(path))))
        {
            game.Get<TextBook>().SetLanguage(language);
            // The language is chosen before the first window opens, so the message is built in it.
            game.WaitForWindow("GdrpDialog");
            game.Click("GdrpDialog/accept");
            game.WaitForWindow("MessageDialog");
            game.Pass(0.3f);
            Assert.Contains(folder, game.TextOf("MessageDialog/label"), StringComparison.Ordinal);
            Assert.Empty(CutTexts.In(game.Get<GuiScreen>().Root));
            game.Click("MessageDialog/close");
            game.WaitForWindow(Menu);
        }

        // A new Store reads the same path again. The game must reach the menu without the message,
        // and the extra second gives a late one time to appear.
        using var next = new TestedGame(new Store(new StoreFile(path)));
        next.WaitForWindow(Menu);
        next.Pass(1);
        Assert.Equal(Menu, next.TopWindow);
    }

    /// <summary>
    /// Each row breaks one part of the stored battle: the scenario, the country, the mission, and
    /// last a map name that would lead out of its folder.
    /// </summary>
    [Theory]
    [InlineData("Europe", "Gone1938", 2, 0)]
    [InlineData("Europe", "Europe1939", 999, 0)]
    [InlineData("Europe", "Europe1939", 2, 999)]
    [InlineData("../Europe", "Europe1939", 2, 0)]
    public void A_stored_battle_that_the_content_no_longer_has_is_cleared(string map, string scenario, int country, int mission)
    {
        var store = AcceptedStore();
        new BattleProgressStorage(store, new Stub<IProfile>().Object).SaveBattleConfig(map, scenario, country, mission, -1);

        using var game = new TestedGame(store) { MayFail = true };

        game.WaitForWindow(Menu);
        Assert.False(game.Get<IBattleProgressStorage>().hasProgress);
        // Exactly one error is expected: the loss is reported, but not repeated.
        Assert.Single(game.Errors);
    }

    [Fact]
    public void A_display_that_cannot_hold_the_window_is_told_once()
    {
        using var game = new TestedGame(AcceptedStore());
        // The size is set after the game is built and before any time is passed by the test, so it
        // is in place when the windows come up.
        game.Host.SmallDisplay = (1024, 768);

        game.WaitForWindow("MessageDialog");
        Assert.Contains("1024x768", game.TextOf("MessageDialog/label"), StringComparison.Ordinal);
        game.Click("MessageDialog/close");
        // A second message would cover the menu within this second.
        game.Pass(1);

        Assert.Equal(Menu, game.TopWindow);
    }

    /// <summary>
    /// Each row has one wrong value, and the message must list the valid choices for just that
    /// value: the scenarios, the countries with their names, or the missions.
    /// </summary>
    [Theory]
    [InlineData("Europe1938", 34, 0, "Europe1939, Europe1941")]
    [InlineData("Europe1939", 999, 0, "34 (france), 10 (germany)")]
    [InlineData("Europe1939", 34, 99, "0, 1, 2")]
    public void A_battle_that_does_not_exist_is_refused_with_those_that_do(string scenario, int country, int mission, string choices)
    {
        // The constructor itself throws, so there is no game to dispose.
        var error = Assert.Throws<InvalidDataException>(() => new TestedGame(battle: new BattleStart(scenario, country, mission)));

        Assert.Contains(choices, error.Message, StringComparison.Ordinal);
    }

    /// <summary>
    /// "ru" is offered and stays, while "de" is not and becomes "en".
    /// </summary>
    [Theory]
    [InlineData("ru", "ru")]
    [InlineData("de", "en")]
    public void A_language_that_the_game_does_not_offer_gives_way_to_English(string wanted, string expected)
    {
        var store = AcceptedStore();
        store.Set(GameLanguage.LanguageKey, wanted);

        using var game = new TestedGame(store);

        Assert.Equal(expected, game.Get<IGameLanguage>().currentLanguageCode);
    }

    [Fact]
    public void A_change_of_language_builds_the_menus_anew()
    {
        using var game = new TestedGame(AcceptedStore());
        game.WaitForWindow(Menu);
        // Both services are fetched before the restart. Afterwards the old interpreter must speak
        // the new language, while the repository must have been replaced by another instance.
        var countries = game.Get<ICountriesRepository>();
        var texts = game.Get<IInterpreter>();
        Assert.Equal("Yes", texts.Translate("ui/ID_YES"));

        game.Get<IGameLanguage>().SetLanguage("ru");
        game.Get<IGame>().RestartGame();
        // Waiting for the loading screen first proves that the menu found next is the new one and
        // not the one still open from before.
        game.WaitForWindow("LoadingWidget");
        game.WaitForWindow(Menu);

        Assert.Equal("Да", texts.Translate("ui/ID_YES"));
        Assert.NotSame(countries, game.Get<ICountriesRepository>());
    }

    [Fact]
    public void A_battle_that_was_left_takes_no_memory()
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", UnitedKingdom));
        game.WaitForWindow("BattleHudWidget");
        // Only a weak reference is kept, because a local variable with the battle itself would
        // hold it in memory and the test could not succeed.
        var battle = Watch<IBattle>(game);

        game.Get<IGame>().LoadRegime(RegimeIds.Meta);
        game.WaitForWindow(Menu);
        // The extra second lets work that is still under way end before the collection, as a
        // running routine could still refer to the battle.
        game.Pass(1);
        GC.Collect();

        Assert.False(battle.IsAlive);
    }

    [Fact]
    public void The_player_may_think_again_before_leaving()
    {
        using var game = new TestedGame(AcceptedStore());
        game.WaitForWindow(Menu);

        game.Get<IGameExit>().LeaveGame(confirm: true);
        game.Click("QuestionDialog/no");
        // Half a second passes before the check, so an exit that came late would be noticed too.
        game.Pass(0.5f);
        Assert.Null(game.Host.ExitCode);

        // The refusal must not be remembered: the same call asks again, and now "yes" ends the
        // game with code 0.
        game.Get<IGameExit>().LeaveGame(confirm: true);
        game.Click("QuestionDialog/yes");
        Assert.Equal(0, game.Host.ExitCode);
    }

    [Fact]
    public void What_could_not_be_saved_is_told_once_and_again_before_the_player_quits()
    {
        using var game = new TestedGame(AcceptedStore());
        game.WaitForWindow(Menu);
        // The failure is reported by hand, so no broken file is needed. It is told at once in a
        // message and again in the text of the question on leaving.
        game.Get<IBattleProgressStorage>().ReportFailure("a part is broken");
        game.WaitForWindow("MessageDialog");
        Assert.EndsWith("a part is broken", game.TextOf("MessageDialog/label"), StringComparison.Ordinal);
        game.Click("MessageDialog/close");

        game.Get<IGameExit>().LeaveGame(confirm: true);

        game.WaitForWindow("QuestionDialog");
        Assert.Equal(("Quit the game?", "Your latest progress could not be saved and may be lost."),
            (game.TextOf("QuestionDialog/title"), game.TextOf("QuestionDialog/label")));
    }

    /// <summary>In a method of its own, or the caller's frame would keep the service alive.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference Watch<T>(TestedGame game) => new(game.Get<T>());

    /// <summary>
    /// Get returns 0 for a missing key, so storing 1 marks the consent as given and the game goes
    /// on without its dialog.
    /// </summary>
    private static Store AcceptedStore()
    {
        var store = new Store();
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, 1);
        return store;
    }

    /// <summary>The real content but for one file.</summary>
    private static string ContentWithout(string missing)
    {
        var folder = Folders.NewTemporary();
        foreach (var file in Directory.EnumerateFiles(Folders.Content, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(Folders.Content, file);
            // The name to leave out is written with forward slashes and relative to the content
            // folder, so the separators of Windows are changed before comparing.
            if (name.Replace('\\', '/') == missing)
                continue;
            var target = Path.Combine(folder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            // Links spare copying the content. Writing through one would change the real file, so
            // tests may only read from this folder.
            File.CreateSymbolicLink(target, file);
        }
        return folder;
    }
}
