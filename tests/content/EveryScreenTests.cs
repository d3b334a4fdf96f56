using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Content;

/// <summary>The game logs an error for each picture, sound and template that it does not find, and a logged error fails the step.</summary>
[Collection("Screens")]
public sealed class EveryScreenTests : IDisposable
{
    /// <summary>One walk: each row is a click and the window that is on top after it.</summary>
    private static readonly (string Click, string Window)[] Walk =
    [
        ("GdrpDialog/accept", "MainMenuWidget"),

        ("MainMenuWidget/SettingsButton", "SettingsWidget"),
        ("SettingsWidget/language", "LanguageChooseWidget"),
        ("LanguageChooseWidget/close", "SettingsWidget"),
        ("SettingsWidget/info", "MessageDialog"),
        ("MessageDialog/close", "SettingsWidget"),
        ("SettingsWidget/privacy", "MessageDialog"),
        ("MessageDialog/close", "SettingsWidget"),
        ("SettingsWidget/close", "MainMenuWidget"),

        ("MainMenuWidget/MessageButton", "BetaInfoView"),
        ("BetaInfoView/close", "MainMenuWidget"),

        ("MainMenuWidget/CountriesUnlockButton", "CountriesUnlockWidget"),
        ("CountriesUnlockWidget/back", "MainMenuWidget"),

        ("MainMenuWidget/play", "ScenarioWidget"),
        .. LookAtMissions(scenario: 0),
        .. LookAtMissions(scenario: 1),
        ("ScenarioWidget/scenarioPanels2", "ScenarioWidget"),
        ("ScenarioWidget/buyButton", "QuestionDialog"),
        ("QuestionDialog/yes", "MessageDialog"),
        ("MessageDialog/close", "ScenarioWidget"),
        ("ScenarioWidget/scenarioPanels0", "ScenarioWidget"),
        ("ScenarioWidget/startButton", "SelectMissionWidget"),
        ("SelectMissionWidget/countriesButtonsParent/0", "CountryInfoWidget"),
        ("CountryInfoWidget/close", "SelectMissionWidget"),
        ("SelectMissionWidget/playButton", "StartBonusesWidget"),
        ("StartBonusesWidget/start", "BattleHudWidget"),

        ("BattleNotificationsButton/button", "BattleNotificationsWidget"),
        ("BattleNotificationsWidget/close", "BattleHudWidget"),

        ("BattleHudWidget/PauseButton", "PauseWidget"),
        ("PauseWidget/close", "BattleHudWidget"),

        ("BattleHudWidget/ResourcesShopButton", "MessageDialog"),
        ("MessageDialog/close", "BattleHudWidget"),
        ("BattleHudWidget/BattleReinforcementsButton", "ReinforcementsSelectorWidget"),
        ("ReinforcementsSelectorWidget/buyButton", "ProvinceSelectorWidget"),
        ("ProvinceSelectorWidget/cancel", "ReinforcementsSelectorWidget"),
        ("ReinforcementsSelectorWidget/close", "BattleHudWidget"),

        ("BattleHudWidget/HudButtonsToggleGroup/openButton", "BattleHudWidget"),
        ("BattleHudWidget/HudButtonsToggleGroup/diplomacyButton", "DiplomacyWidget"),
        ("DiplomacyWidget/tabs3", "DiplomacyWidget"),
        ("DiplomacyWidget/tabs2", "DiplomacyWidget"),
        ("DiplomacyWidget/tabs1", "DiplomacyWidget"),
        ("DiplomacyWidget/actions/0", "DiplomacyAmountChooseWidget"),
        ("DiplomacyAmountChooseWidget/close", "DiplomacyWidget"),
        ("DiplomacyWidget/close", "BattleHudWidget"),

        ("BattleHudWidget/HudButtonsToggleGroup/statisticsButton", "BattleStatisticsWidget"),
        ("BattleStatisticsWidget/itemsContainer/0/flagButton", "FullCountryInfoView"),
        ("FullCountryInfoView/close", "BattleStatisticsWidget"),
        ("BattleStatisticsWidget/close", "BattleHudWidget"),

        ("BattleHudWidget/HudButtonsToggleGroup/goalsButton", "BattleGoalsWidget"),
        ("BattleGoalsWidget/close", "BattleHudWidget"),

        ("BattleHudWidget/BattleScienceButton", "BattleScienceWidget"),
        ("BattleScienceWidget/infoButton", "DetailedInfoWidget"),
        ("DetailedInfoWidget/close", "BattleScienceWidget"),
        ("BattleScienceWidget/close", "BattleHudWidget"),

        ("BattleHudWidget/BattleTurnItem/endTurnButton", "QuestionDialog"),
    ];

    private readonly TestedGame _game = new();

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    public void A_walk_through_the_game_finds_every_asset_and_every_text_has_room(string language)
    {
        _game.Get<TextBook>().SetLanguage(language);
        _game.WaitForWindow("GdrpDialog");

        var cutTexts = Walk.SelectMany(step => FindCutTextsAfter(step.Click, step.Window)).ToHashSet();

        Assert.Empty(cutTexts);
        _game.Click("QuestionDialog/yes");
        _game.WaitUntil(() => _game.Get<IBattle>().turnNumber == 2, "the second turn begins", seconds: 600);
    }

    public void Dispose() => _game.Dispose();

    private static (string, string)[] LookAtMissions(int scenario) =>
    [
        ($"ScenarioWidget/scenarioPanels{scenario}", "ScenarioWidget"),
        ("ScenarioWidget/openButton", "SelectMissionWidget"),
        ("SelectMissionWidget/back", "ScenarioWidget"),
    ];

    private IEnumerable<string> FindCutTextsAfter(string click, string window)
    {
        _game.Click(click);
        _game.WaitForWindow(window, seconds: 60);
        _game.Pass(0.5f);
        return CutTexts.In(_game.Get<GuiScreen>().Root);
    }
}
