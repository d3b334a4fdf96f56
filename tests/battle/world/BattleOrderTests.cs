using MapRoom.Tests.Kit;

using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>
/// The order of the battle's installers decides what is loaded, run and saved first. These tests pin the orders that matter.
/// </summary>
[Collection("Screens")]
public sealed class BattleOrderTests
{
    [Fact]
    public void The_battles_services_load_act_and_are_saved_in_the_order_they_need()
    {
        using var game = TestedGame.StartAtMenu();
        game.Get<IBattleProgressStorage>().SaveBattleConfig("Europe", "Europe1939", UnitedKingdom, taskIndex: 0, bonusIndex: -1);
        var recorded = new RecordedScene(new BattleScene("Europe", game.Get<IAssetsContainer>()));
        game.Get<Stage>().RootServices.BindInstance<SceneDefinition>(recorded);
        var load = game.Get<SceneLoader>().Load(recorded.Address);
        game.WaitUntil(() => load.Scene != null, "the battle's scene stands");

        AssertInOrder(recorded.Loaders, nameof(MapScenarioConfig), nameof(ProvincesRepository), nameof(AiPlayersRepository),
            "BonusesRepository`3",
            nameof(TroopsUnitsFactory), nameof(PlayersRepository), "Battle", nameof(CountriesReadinessChanger), nameof(MissionsInitializer),
            nameof(BattleProgress), nameof(SeaRoutesPassesUpdateHandler), nameof(BattleMapColorizer));
        string[] beforeAbilities =
        [
            nameof(PlayersRepository), "BonusesRepository`3", nameof(ScienceRepository), nameof(LandReinforcementsLocationsProvider),
            nameof(ReinforcementsRepository), nameof(CountriesRelationsProvider), nameof(UserDiplomacyPointsProvider),
            nameof(UserDiplomacyActionsAplicator), nameof(FatigueFactorsRepository), nameof(GameplayNotificationsRepository),
            nameof(CountriesBattleInfoProvider),
        ];
        Assert.All(beforeAbilities, loader => AssertInOrder(recorded.Loaders, loader, nameof(PassiveAbilitiesInitializer)));
        AssertInOrder(recorded.Loaders, nameof(PassiveAbilitiesInitializer), nameof(StartBonusInitializer), nameof(BattleProgress));
        var turnStart = load.Scene!.Services.ResolveOwn<IBattleTurnStartAction>().Select(action => action.GetType().Name);
        string[] allActions =
        [
            nameof(ScienceProgressAction), nameof(ApplyPlayersIncomeBattleTurnStartAction),
            nameof(AddPendingReinforcements), nameof(VolunteersSpawner),
            nameof(EventEffectsController), nameof(EventsActivateBattleTurnStartAction), nameof(EventsRepeatQueue),
            nameof(DiplomacyAi.UpdateRatingsForDiplomacyAction),
            nameof(UserDiplomacyPointsProvider), nameof(DiplomacyBlocksProvider), nameof(TruceExpirationTurnStartAction),
            nameof(DiplomacyEventsController), nameof(PlayerDynamicRatingGrowthSystem), nameof(GegemonGrowthForecastingSystem),
            nameof(AIToGegemonActions), nameof(AITruceOfferToUserAction), nameof(AIAllyOfferToUserAction),
            nameof(AINeutralOfferToUserAction),
            nameof(AIResourcesRequestAction), nameof(AIDivisionRequestAction), nameof(WarBetweenAIPlayersController),
            nameof(LendedDivisionsController),
            nameof(SpecialTasksActivateBattleTurnStartAction), nameof(LowUserWarReadinessNotification),
        ];
        Assert.Equal(allActions, turnStart);
        AssertInOrder(recorded.Loaders, nameof(PlayersRepository), nameof(ScienceRepository), nameof(StartBonusInitializer));
        AssertInOrder(recorded.Loaders, nameof(CountriesRelationsProvider), nameof(WarBetweenAIPlayersController), nameof(BattleProgress));
        string[] allChunks =
        [
            "battle", "defprov", "science", "reinforcements", "land_r_loc", "navy_r_loc", "countries_level", "captured_provinces_ability",
            "free_reinforcements_ability", "volunteers", "events", "effects", "repeat_events", "events_with_options", "guerrilla",
            "countries_relations", "betrayed_countries", "diplomacy_blocks", "diplomacy_events", "user_control_dynamic_rating_system",
            "gegemon_growth_forecasting_system", "ai_wars", "special_tasks", "victory_cond", "experience", "notifications", "players",
            "commands", "pending_r", "diplomacy_points", "diplomacy_offers", "lended_divisions",
        ];
        Assert.Equal(allChunks, load.Scene.Services.ResolveOwn<IBattleProgressChunk>().Select(chunk => chunk.progressChunkId));
    }

    private static void AssertInOrder(IEnumerable<string> actual, params string[] expected) =>
        Assert.Equal(expected, actual.Where(expected.Contains).Distinct());

    /// <summary>The battle scene with an activator that only records the registered loaders.</summary>
    private sealed class RecordedScene(SceneDefinition battle) : SceneDefinition, IGameRegimeActivator
    {
        public List<string> Loaders { get; } = [];

        public override string Address => "scenes/recorded";

        public override string? BuildsOn => battle.BuildsOn;

        public override IEnumerator Build(SceneBuild build)
        {
            yield return battle.Build(build);
            build.Installers.Insert(0, new Bindings(container => container.BindInstance<IGameRegimeActivator>(this)));
        }

        /// <summary>The first step of a loader is the routine of the service behind it.</summary>
        public void AddAsyncLoadedData(IAsyncLoadedData data)
        {
            var load = data.DoLoad();
            load.MoveNext();
            Loaders.Add(load.Current!.GetType().DeclaringType!.Name);
        }

        public void AddActivationAction(IGameRegimeActivationAction action)
        {
        }

        public void Abandon()
        {
        }

        public void ActivateRegime(IProgressable progressable, float progressFactor, GameRegimeActivatedDelegate? activatedCallback)
        {
        }
    }
}
