using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Meta;

[Collection("Screens")]
public sealed class MenuTextsTests
{
    /// <summary>Russian words are a third longer than English ones; every mission has its own.</summary>
    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    public void No_text_of_the_menus_is_cut_off(string language)
    {
        var store = new Store();
        store.Set(GameLanguage.LanguageKey, language);
        using var game = TestedGame.StartAtMenu(store);
        var faults = new SortedSet<string>();
        UnlockEverything(game);

        foreach (var (click, window) in new[] { ("SettingsButton", "SettingsWidget"), ("CountriesUnlockButton", "CountriesUnlockWidget"),
            ("play", "ScenarioWidget") })
        {
            Check(game, faults);
            game.Click("MainMenuWidget/" + click);
            game.WaitForWindow(window);
            Check(game, faults);
            if (window != "ScenarioWidget")
                game.Press(Key.Escape);
        }
        foreach (var scenario in new[] { "Europe1939", "Europe1941", "Europe1944" })
            CheckMissions(game, scenario, faults);

        Assert.True(faults.Count == 0, string.Join(Environment.NewLine, faults));
    }

    private static void CheckMissions(TestedGame game, string scenario, SortedSet<string> faults)
    {
        game.Get<IMissionSelector>().Show(scenario, gameCanBeStarted: true);
        game.WaitForWindow("SelectMissionWidget");
        foreach (var (country, i) in game.Get<IMissionsRepository>().GetScenario(scenario).countries.Select((country, i) => (country, i)))
        {
            game.Click($"SelectMissionWidget/countriesButtonsParent/{i}");
            // A click on the country that is already chosen opens its page.
            if (game.TopWindow != "SelectMissionWidget")
                game.Press(Key.Escape);
            foreach (var mission in country.missions)
            {
                game.Click($"SelectMissionWidget/tasksButtonsParent/{mission.index}");
                Check(game, faults);
            }
        }
        game.Press(Key.Escape);
    }

    private static void UnlockEverything(TestedGame game)
    {
        var profile = game.Get<IProfile>();
        var missions = game.Get<IMissionsRepository>();
        foreach (var scenario in new[] { "Europe1939", "Europe1941", "Europe1944" })
        {
            missions.UnlockScenario(scenario);
            foreach (var country in missions.GetScenario(scenario).countries)
            {
                profile.SetCountryUnlocked(country.id);
                missions.UnlockAllMissionsFor(scenario, country.id);
            }
        }
    }

    private static void Check(TestedGame game, SortedSet<string> faults)
    {
        game.Pass(0.3f);
        faults.UnionWith(CutTexts.In(game.Get<GuiScreen>().Root));
    }
}
