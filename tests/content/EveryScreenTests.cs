using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Content;

/// <summary>The game logs an error for each picture, sound, template and setting that it does not find, and a logged error fails the step.</summary>
[Collection("Screens")]
public sealed class EveryScreenTests : IDisposable
{
    private readonly TestedGame _game = new();
    private readonly HashSet<string> _cutTexts = [];

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    public void A_walk_through_the_game_finds_every_asset_and_every_text_has_room(string language)
    {
        _game.Get<TextBook>().SetLanguage(language);
        _game.WaitForWindow("GdrpDialog");
        Open("GdrpDialog/accept", "MainMenuWidget");
        Open("MainMenuWidget/SettingsButton", "SettingsWidget");
        Open("SettingsWidget/language", "LanguageChooseWidget");
        Open("LanguageChooseWidget/close", "SettingsWidget");
        Open("SettingsWidget/info", "MessageDialog");
        Open("MessageDialog/close", "SettingsWidget");
        Open("SettingsWidget/close", "MainMenuWidget");
        Open("MainMenuWidget/CountriesUnlockButton", "CountriesUnlockWidget");
        Open("CountriesUnlockWidget/back", "MainMenuWidget");
        Open("MainMenuWidget/play", "ScenarioWidget");
        for (var scenario = 0; scenario < 3; scenario++)
            LookAtMissions(scenario);
        StartBattle();

        Assert.Empty(_cutTexts);
    }

    public void Dispose() => _game.Dispose();

    private void Open(string control, string window)
    {
        _game.Click(control);
        _game.WaitForWindow(window, 60);
        _game.Pass(0.5f);
        _cutTexts.UnionWith(CutTexts.In(_game.Get<GuiScreen>().Root));
    }

    private void LookAtMissions(int scenario)
    {
        _game.Click($"ScenarioWidget/scenarioPanels{scenario}");
        Open("ScenarioWidget/openButton", "SelectMissionWidget");
        Open("SelectMissionWidget/back", "ScenarioWidget");
    }

    private void StartBattle()
    {
        _game.Click("ScenarioWidget/scenarioPanels0");
        Open("ScenarioWidget/startButton", "SelectMissionWidget");
        Open("SelectMissionWidget/playButton", "StartBonusesWidget");
        Open("StartBonusesWidget/start", "BattleHudWidget");
        Open("BattleHudWidget/PauseButton", "PauseWidget");
        Open("PauseWidget/close", "BattleHudWidget");
        Open("BattleHudWidget/HudButtonsToggleGroup/goalsButton", "BattleGoalsWidget");
        Open("BattleGoalsWidget/close", "BattleHudWidget");
        Open("BattleHudWidget/BattleTurnItem/endTurnButton", "QuestionDialog");
        _game.Click("QuestionDialog/yes");
        _game.WaitUntil(() => _game.Get<IBattle>().turnNumber == 2, "the second turn begins", 600);
    }
}
