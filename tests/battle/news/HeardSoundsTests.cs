using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Walks through the full game: each row is an action and the sounds that start within half a second of it.</summary>
[Collection("Screens")]
public sealed class HeardSoundsTests
{
    private const string HudClick = "battle_hud_button_click";
    private const int Paris = 35, Lille = 36, Brussels = 37, BayOfBiscay = 277;

    private static readonly Step[] MenuWalk =
    [
        Click("MainMenuWidget/SettingsButton", "meta_settings_click", "open_settings_click"),
        Click("SettingsWidget/music", "setting_click"),
        Click("SettingsWidget/close"),
        Click("MainMenuWidget/UserLevelMainMenuItem", "user_level_click"),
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
        Click("CountryInfoWidget/keyFeaturesItems0", "key_feature_click"),
        Click("MessageDialog/close", "dialog_button_click"),
        Click("CountryInfoWidget/close"),
        Click("SelectMissionWidget/tasksButtonsParent/0", "task_selection_click"),
        Click("SelectMissionWidget/playButton", "play_task_click"),
        Click("StartBonusesWidget/bonusesItems1", "start_bonus_click"),
        Click("StartBonusesWidget/start", "start_game"),
    ];

    private static readonly Step[] BattleWalk =
    [
        new("money", game => game.Get<IPlayer>().availableResources = 2000),
        Click("PauseButton", HudClick),
        Click("PauseWidget/close"),

        new("a cruiser comes", game => game.Station(TroopsUnitType.Cruiser, BayOfBiscay)),
        new("it is selected", game => game.Get<ISelectedProvince>().SwitchTo(BayOfBiscay, TroopsBranch.Navy), "cruiser_selected"),
        new("nothing is selected", game => game.Get<ISelectedProvince>().Clear()),

        Click("BattleNotificationsButton/button", HudClick),
        Click("BattleNotificationsWidget/close"),
        new("news", ShowNews, "war_declared"),
        Click("NotificationsWidget/nextButton", "switch_notifications"),
        Click("NotificationsWidget/close"),

        Click("BattleScienceButton", HudClick, "science_window_open"),
        Click("BattleScienceWidget/scienceTreeButtons1", "select_button"),
        Click("BattleScienceWidget/startButton", "science_exploration_begin"),
        Click("BattleScienceWidget/close"),

        Click("BattleReinforcementsButton", HudClick, "reinforcement_window"),
        Click("ReinforcementsSelectorWidget/reinforcementsTypeTabs1", "ui_tab"),
        Click("ReinforcementsSelectorWidget/itemsContainer/1", "reinforcement_click"),
        Click("ReinforcementsSelectorWidget/buyButton", "buy_unit"),
        new("Paris gets the planes", game => PickProvince(game, Paris), "2d_unit_appear"),
        new("the window is back", game => game.WaitForWindow("ReinforcementsSelectorWidget")),
        Click("ReinforcementsSelectorWidget/close"),

        Click("HudButtonsToggleGroup/openButton", HudClick),
        Click("HudButtonsToggleGroup/diplomacyButton", HudClick, "diplomacy_window"),
        Click("DiplomacyWidget/tabs2", "ui_tab"),
        Click("DiplomacyWidget/countries/1", "diplomacy_country_click"),
        Click("DiplomacyWidget/close"),
        new("a consent", game => WaitForAnswer(game, accepted: true), "accept_diplomacy_action"),
        new("a refusal", game => WaitForAnswer(game, accepted: false), "refuse_diplomacy_action"),

        new("an event", ShowEvent, "event_with_choice"),
        Click("EventWithOptionsWidget/options0", "event_choose_click"),
        Click("NotificationsWidget/close"),

        .. ShowSpecialTask(tasks => tasks.GetViewForNew("", turns: 1, reward: 1), "special_mission"),
        .. ShowSpecialTask(tasks => tasks.GetViewForCompleted("", reward: 1), "special_mission_completed"),
        .. ShowSpecialTask(tasks => tasks.GetViewForFailed(""), "special_mission_completed"),

        new("an attack on Belgium", AttackBelgium, "attack_country_warn"),
        Click("QuestionDialog/yes", "dialog_button_click", "attack_country_accept"),
        new("the attack is taken back", game => game.Get<IBattleCommandsQueue>().CancelCommandsFrom(Lille)),

        Click("HudButtonsToggleGroup/statisticsButton", HudClick, "statictic_window_open"),
        Click("BattleStatisticsWidget/headers2", "select_button"),
        Click("BattleStatisticsWidget/itemsContainer/0/flagButton", "country_flag_button_click"),
        Click("FullCountryInfoView/keyFeaturesItems0", "key_feature_click"),
        Click("MessageDialog/close", "dialog_button_click"),
        Click("FullCountryInfoView/close"),
        Click("BattleStatisticsWidget/close"),
        Click("BattleHudInfoPanelItem/playerFlag", "country_flag_button_click"),
        Click("FullCountryInfoView/close"),

        Click("HudButtonsToggleGroup/goalsButton", HudClick, "statictic_window_open"),
        Click("BattleGoalsWidget/close"),

        Click("BattleTurnItem/endTurnButton", "confirmation"),
        Click("QuestionDialog/no", "dialog_button_click"),

        new("a surrender in the user's turn", DestroyPoland, "country_destroyed"),
        new("the victory", game => game.Get<IVictoryController>().Show(gameCanBeContinued: true, closedCallback: null),
            "main_mission_completed"),
        Click("VictoryWidget/leaveButton", "win_window"),
    ];

    [Fact]
    public void The_menus_sound()
    {
        using var game = TestedGame.StartAtMenu();
        AssertSounds(game, MenuWalk);
    }

    [Fact]
    public void The_battles_windows_sound() => AssertSoundsInBattle(BattleWalk);

    [Fact]
    public void An_offer_sounds() => AssertSoundsInBattle(new Step("an offer of alliance", OfferAlliance, "player_offer_alliance"));

    [Fact]
    public void A_defeat_sounds() => AssertSoundsInBattle(
        new Step("the defeat", game => game.Get<IDefeatController>().Show(), "main_mission_failed"),
        Click("MessageDialog/close", "dialog_button_click", "defeat_window"));

    private static void AssertSoundsInBattle(params Step[] walk)
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", EuropeNation.France));
        game.WaitForBattle();
        AssertSounds(game, walk);
    }

    private static void ShowEvent(TestedGame game)
    {
        var choice = new Stub<IEventInfo>()
            .With(nameof(IEventInfo.headerId), "")
            .With(nameof(IEventInfo.descriptionId), "")
            .With(nameof(IEventInfo.GetOptionId), "")
            .With(nameof(IEventInfo.GetOptionPrice), "")
            .With(nameof(IEventInfo.GetResultId), "")
            .With(nameof(IEventInfo.GetEventEffectsFor), Array.Empty<IEventEffect>());
        game.Get<IEventsWithOptionsController>().Show(choice.Object, closedDelegate: null);
    }

    private static Step[] ShowSpecialTask(Func<ISpecialTaskNotification, ISpecialTaskNotificationView> message, string sound) =>
    [
        new(sound, game => message(game.Get<ISpecialTaskNotification>()).Show(() => { }), sound),
        Click("SpecialTaskNotificationWidget/close"),
    ];

    private static void WaitForAnswer(TestedGame game, bool accepted)
    {
        var waiting = game.Get<IDiplomacyWaitingController>();
        var isOver = false;
        waiting.Show(DiplomacyAction.OfferTruce, EuropeNation.France, EuropeNation.Germany, accepted, () => isOver = true);
        game.WaitUntil(() => isOver, "the answer has come");
    }

    private static void PickProvince(TestedGame game, int provinceId)
    {
        game.WaitForWindow("ProvinceSelectorWidget");
        game.Pass(2);
        game.ClickMap(provinceId);
    }

    private static void OfferAlliance(TestedGame game) => game.Get<IReadOnlyList<IDiplomacyAction>>()
        .Single(action => action.type == DiplomacyAction.OfferAlliance)
        .Perform(game.Get<IBattle>().GetProvinceOwnerId(Brussels), performedCallback: null);

    private static void AttackBelgium(TestedGame game)
    {
        game.Station(TroopsUnitType.Infantry, Lille);
        game.Get<IUserTroopsMover>().AddTroopsCommand(Lille, Brussels, TroopsBranch.Land, _ => { });
    }

    private static Step Click(string path, params string[] sounds) => new(path, game => game.Click(path), sounds);

    private static void AssertSounds(TestedGame game, Step[] walk)
    {
        game.SoundDevice.TakeHeard();
        foreach (var step in walk)
        {
            step.Deed(game);
            game.Pass(0.5f);
            var heard = game.SoundDevice.TakeHeard();
            Assert.True(heard.Order().SequenceEqual(step.Sounds.Order()), $"Heard after {step.Name}: {string.Join(", ", heard)}");
        }
    }

    private static void ShowNews(TestedGame game) => game.Get<INotificationsController>().Show(
        [new NotificationUIInfo("", "", "war_declared"), new NotificationUIInfo("", "", "province_lost")], readNotification: null,
        closedCallback: null);

    private static void DestroyPoland(TestedGame game)
    {
        game.WaitForUser();
        game.Get<IBattle>().GetPlayer(EuropeNation.Poland)!.readiness = 0;
        game.Get<ICinema>().Play(userActionsClips: true, withAnimations: false, AnimationSkip.NotAllowed);
    }

    private sealed record Step(string Name, Action<TestedGame> Deed, params string[] Sounds);
}
