using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Meta;

/// <summary>The way from the first screen to a battle, clicked like a player in the real game.</summary>
[Collection("Screens")]
public sealed class MenusTests : IDisposable
{
    private const int PointsAtFirst = 5000;

    private readonly TestedGame _game = TestedGame.StartAtMenu();

    private IProfile Profile => _game.Get<IProfile>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Five_clicks_and_a_bonus_lead_into_a_battle_and_two_back_into_it()
    {
        OpenMissions();
        _game.Click("SelectMissionWidget/missionInfoPanel/playButton");
        _game.WaitForWindow("StartBonusesWidget");
        Assert.Equal(PointsAtFirst, Profile.influencePointsTotal);
        var price = NumberAt("StartBonusesWidget/bonusesItems1/priceLabel");
        _game.Click("StartBonusesWidget/bonusesItems1");
        _game.Click("StartBonusesWidget/start");
        _game.WaitForWindow("BattleHudWidget");

        Assert.Equal(PointsAtFirst - price, Profile.influencePointsTotal);
        Assert.Equal(("Europe1939", France, 2),
            (_game.Get<IBattleConfig>().selectedScenarioId, _game.Get<IBattleConfig>().userCountryId,
                _game.Get<IBattleConfig>().startBonusIndex));

        _game.Get<IGame>().LoadRegime(RegimeIds.Meta);
        _game.WaitForWindow("MainMenuWidget");
        _game.Click("MainMenuWidget/play");
        _game.Click("QuestionDialog/yes");
        _game.WaitForWindow("BattleHudWidget");
    }

    [Fact]
    public void A_scenario_s_card_shows_a_lock_until_it_is_bought()
    {
        const string Lock = "ScenarioWidget/scenarioPanels2/lockedSign";
        Profile.creditsTotal = 100;
        _game.Click("MainMenuWidget/play");
        _game.WaitForWindow("ScenarioWidget");
        Assert.Equal((false, true), (_game.IsShown("ScenarioWidget/scenarioPanels0/lockedSign"), _game.IsShown(Lock)));

        _game.Click("ScenarioWidget/scenarioPanels2");
        _game.Click("ScenarioWidget/buyButton");
        _game.WaitForWindow("QuestionDialog");
        _game.Click("QuestionDialog/yes");

        Assert.False(_game.IsShown(Lock));
    }

    [Fact]
    public void An_unfinished_battle_stays_until_another_begins()
    {
        var storage = _game.Get<IBattleProgressStorage>();
        storage.SaveBattleConfig("Europe", "Europe1939", Germany, 0, -1);
        storage.SetProgress([1, 2, 3]);

        _game.Click("MainMenuWidget/play");
        _game.WaitForWindow("QuestionDialog");
        _game.Press(Key.Escape);
        _game.WaitForWindow("ScenarioWidget");
        Assert.NotNull(storage.GetProgress());

        _game.Click("ScenarioWidget/startButton");
        _game.WaitForWindow("SelectMissionWidget");
        _game.Click("SelectMissionWidget/missionInfoPanel/playButton");
        _game.WaitForWindow("StartBonusesWidget");
        _game.Click("StartBonusesWidget/start");
        Assert.Equal(France, storage.startedBattleUserCountryId);
        Assert.Null(storage.GetProgress());
    }

    [Fact]
    public void Return_three_times_on_Play_reserves_the_price_once()
    {
        var price = OpenPaidMission();
        _game.Pass(1);
        for (var presses = 0; presses < 50 && _game.Get<GuiScreen>().Keyboard.Focused?.Id != "playButton"; presses++)
            _game.Press(Key.Tab);

        for (var presses = 0; presses < 3; presses++)
            _game.Press(Key.Enter);

        Assert.Equal(("StartBonusesWidget", PointsAtFirst - price),
            (_game.TopWindow, _game.Get<IMetaResourcesProvider>().influencePointsTotal));
    }

    [Fact]
    public void Turning_back_costs_nothing()
    {
        var price = OpenPaidMission();
        _game.Click("SelectMissionWidget/missionInfoPanel/playButton");
        _game.WaitForWindow("StartBonusesWidget");
        Assert.Equal(PointsAtFirst - price, _game.Get<IMetaResourcesProvider>().influencePointsTotal);

        foreach (var next in new[] { "SelectMissionWidget", "ScenarioWidget", "MainMenuWidget" })
        {
            _game.Press(Key.Escape);
            _game.WaitForWindow(next, 1);
        }

        Assert.Equal((PointsAtFirst, PointsAtFirst),
            (Profile.influencePointsTotal, _game.Get<IMetaResourcesProvider>().influencePointsTotal));
    }

    [Fact]
    public void A_bonus_that_was_chosen_before_the_window_closed_is_not_paid()
    {
        Profile.userLevel = 3;
        OpenMissions();
        _game.Click("SelectMissionWidget/missionInfoPanel/playButton");
        _game.WaitForWindow("StartBonusesWidget");
        _game.Click("StartBonusesWidget/previousButton");
        _game.Click("StartBonusesWidget/bonusesItems1");
        _game.Press(Key.Escape);
        _game.WaitForWindow("SelectMissionWidget");

        _game.Click("SelectMissionWidget/missionInfoPanel/playButton");
        _game.WaitForWindow("StartBonusesWidget");
        _game.Click("StartBonusesWidget/start");
        _game.WaitForWindow("BattleHudWidget");

        Assert.Equal(PointsAtFirst, Profile.influencePointsTotal);
    }

    [Fact]
    public void A_locked_country_can_be_bought_and_then_played()
    {
        OpenMissions();
        var countries = _game.Get<IMissionsInfoController>().GetCountriesInfoFor("Europe1939");
        var poland = countries.Index().First(country => country.Item.countryId == Poland).Index;
        _game.Click($"SelectMissionWidget/countriesButtonsParent/{poland}");
        _game.Click("QuestionDialog/yes");
        _game.WaitForWindow("CountriesUnlockWidget");

        _game.Click("CountriesUnlockWidget/linesParent/1/elementsButtons0");
        _game.Click("QuestionDialog/yes");
        Assert.True(Profile.IsCountryUnlocked(Poland));
        Assert.True(Profile.influencePointsTotal < PointsAtFirst);

        _game.Press(Key.Escape);
        _game.WaitForWindow("ScenarioWidget", 1);
        _game.Click("ScenarioWidget/startButton");
        _game.WaitForWindow("SelectMissionWidget");
        _game.Click($"SelectMissionWidget/countriesButtonsParent/{poland}");
        _game.Click("SelectMissionWidget/missionInfoPanel/playButton");
        _game.WaitForWindow("StartBonusesWidget");
        Assert.Equal(Poland, _game.Get<INewMissionStarter>().selectedCountryId);
    }

    [Fact]
    public void A_change_of_language_starts_the_game_again_in_it()
    {
        _game.Click("MainMenuWidget/SettingsButton");
        _game.WaitForWindow("SettingsWidget");
        _game.Click("SettingsWidget/music");
        Assert.False(_game.Get<IAudioVolumeHandler>().isMusicOn);

        _game.Click("SettingsWidget/language");
        _game.WaitForWindow("LanguageChooseWidget");
        _game.Click("LanguageChooseWidget/languagesButtons1");
        _game.Click("LanguageChooseWidget/apply");
        _game.Click("QuestionDialog/yes");
        _game.WaitForWindow("MainMenuWidget");

        Assert.Equal("ru", _game.Get<IGameLanguage>().currentLanguageCode);
        Assert.Equal("Германия", _game.Get<ICountriesRepository>().GetCountryBy(Germany)!.localizedName);
    }

    /// <summary>The first mission is free.</summary>
    private int OpenPaidMission()
    {
        Profile.SetMissionUnlocked("Europe1939", France, 1);
        OpenMissions();
        _game.Click("SelectMissionWidget/tasksButtonsParent/1");
        return NumberAt("SelectMissionWidget/missionInfoPanel/playButton/startCost");
    }

    private int NumberAt(string label) => int.Parse(_game.TextOf(label).Split(' ')[^1], CultureInfo.InvariantCulture);

    private void OpenMissions()
    {
        _game.Click("MainMenuWidget/play");
        _game.WaitForWindow("ScenarioWidget");
        _game.Click("ScenarioWidget/startButton");
        _game.WaitForWindow("SelectMissionWidget");
    }
}
