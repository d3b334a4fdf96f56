using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Walks through the true game: each row is a deed and the sounds that begin within half a second of it.</summary>
[Collection("Screens")]
public sealed class HeardSoundsTests
{
    private const string HudClick = "battle_hud_button_click";
    private const int BayOfBiscay = 277;

    private static readonly Step[] MenuWalk =
    [
        Click("MainMenuWidget/SettingsButton", "meta_settings_click", "open_settings_click"),
        Click("SettingsWidget/music", "setting_click"),
        Click("SettingsWidget/close"),
        Click("MetaResourcesItem/shop", "meta_resources_click"),
        Click("MessageDialog/close", "dialog_button_click"),
        Click("MainMenuWidget/CountriesUnlockButton", "meta_bottom_click", "open_countries_unlock"),
        new("money", game => game.Get<IProfile>().influencePointsTotal = 100_000),
        Click("CountriesUnlockWidget/linesParent/1/elementsButtons0", "country_click"),
        Click("QuestionDialog/yes", "dialog_button_click", "unlock_country"),
        Click("CountriesUnlockWidget/back"),
        Click("MainMenuWidget/play", "play_button_click"),
        Click("ScenarioWidget/scenarioPanels0", "select_scenario"),
        Click("ScenarioWidget/openButton", "open_scenario_missions"),
        Click("SelectMissionWidget/back"),
        Click("ScenarioWidget/startButton", "start_scenario"),
        Click("SelectMissionWidget/countriesButtonsParent/0", "country_selection_click"),
        Click("SelectMissionWidget/tasksButtonsParent/0", "task_selection_click"),
        Click("SelectMissionWidget/playButton", "play_task_click"),
        Click("StartBonusesWidget/bonusesItems1", "start_bonus_click"),
        Click("StartBonusesWidget/start", "start_game"),
    ];

    private static readonly Step[] BattleWalk =
    [
        Click("PauseButton", HudClick),
        Click("PauseWidget/close"),

        new("a fleet is selected", game => game.Get<ISelectedProvince>().SwitchTo(BayOfBiscay, TroopsBranch.Navy), "cruiser_selected"),
        new("nothing is selected", game => game.Get<ISelectedProvince>().Clear()),

        Click("BattleNotificationsButton/button", HudClick),
        Click("BattleNotificationsWidget/close"),
        new("news", ShowNews, "war_declared"),
        Click("NotificationsWidget/nextButton", "switch_notifications"),
        Click("NotificationsWidget/close"),

        Click("BattleScienceButton", HudClick, "science_window_open"),
        Click("BattleScienceWidget/scienceTreeButtons1", "select_button"),
        Click("BattleScienceWidget/close"),

        Click("BattleReinforcementsButton", HudClick, "reinforcement_window"),
        Click("ReinforcementsSelectorWidget/reinforcementsTypeTabs1", "ui_tab"),
        Click("ReinforcementsSelectorWidget/itemsContainer/1", "reinforcement_click"),
        Click("ReinforcementsSelectorWidget/close"),

        new("the goals", game => game.Get<IBattleGoals>().Show(), "statictic_window_open"),
        Click("BattleGoalsWidget/close"),

        Click("BattleTurnItem/endTurnButton", "confirmation"),
        Click("QuestionDialog/no", "dialog_button_click"),

        new("a surrender in the user's turn", DestroyPoland, "country_destroyed"),
        new("the victory", game => game.Get<IVictoryController>().Show(gameCanBeContinued: true, null), "main_mission_completed"),
        Click("VictoryWidget/leaveButton", "win_window"),
    ];

    [Fact]
    public void The_menus_sound()
    {
        using var game = TestedGame.StartAtMenu();
        Assert.Empty(FindWrongSounds(game, MenuWalk));
    }

    [Fact]
    public void The_battles_windows_sound()
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", EuropeNation.France));
        game.WaitForBattle();
        Assert.Empty(FindWrongSounds(game, BattleWalk));
    }

    private static Step Click(string path, params string[] sounds) => new(path, game => game.Click(path), sounds);

    private static List<string> FindWrongSounds(TestedGame game, Step[] walk)
    {
        var faults = new List<string>();
        game.Ears.TakeHeard();
        foreach (var step in walk)
        {
            step.Deed(game);
            game.Pass(0.5f);
            var heard = game.Ears.TakeHeard();
            if (!heard.Order().SequenceEqual(step.Sounds.Order()))
                faults.Add($"{step.Name}: {string.Join(", ", heard)}");
        }
        return faults;
    }

    private static void ShowNews(TestedGame game) => game.Get<INotificationsController>().Show(
        [new NotificationUIInfo("", "", "war_declared"), new NotificationUIInfo("", "", "province_lost")], null, null);

    private static void DestroyPoland(TestedGame game)
    {
        game.WaitForUser();
        game.Get<IBattle>().GetPlayer(EuropeNation.Poland)!.readiness = 0;
        game.Get<ICinema>().Play(userActionsClips: true, withAnimations: false, AnimationSkip.NotAllowed);
    }

    private sealed record Step(string Name, Action<TestedGame> Deed, params string[] Sounds);
}
