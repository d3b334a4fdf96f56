namespace MapRoom.Tests.Kit;

/// <summary>The settings of the small battle: simple numbers, every unit type, readiness as in the game.</summary>
public static class SmallBattleAssets
{
    public static MemoryAssets Create() => new()
    {
        ["configs/countries"] = new CountriesConfig(
        [
            Country(Nation.Neutral, "neutral"), Country(Nation.Ocean, "ocean"), Country(Nation.Red, "red"), Country(Nation.Blue, "blue"),
            Country(Nation.Green, "green"), Country(Nation.Guerrillas, "guerrillas"),
        ]),
        ["graphics/atlas/flags"] = Array.Empty<Sprite>(),
        ["configs/countries_passive_abilities"] = new CountriesPassiveAbilitiesConfig([]),
        ["configs/countries_key_features"] = new CountriesKeyFeaturesConfig([]),
        ["configs/countries_levels"] = new CountriesLevelsConfig([100, 600]),
        ["graphics/atlas/countries_key_features"] = Array.Empty<Sprite>(),
        ["configs/general_game_parameters"] = new GeneralGameParameters(),
        ["configs/units"] = new UnitsParameters(Units, [0, 0.1f, 0.2f], [0, 0.15f, 0.3f]),
        ["configs/science"] = new ScienceConfig(
            [new(TroopsSetType.None, [.. Enum.GetValues<ScienceTreeType>().Select(tree => new ScienceTreeParameters(tree, []))])]),
        ["configs/science_custom"] = new ScienceCustomConfig([], []),
        ["graphics/atlas/science"] = Array.Empty<Sprite>(),
        ["configs/initial_income"] = new MissionsInitialIncomeParameters([]),
        ["configs/reinforcements"] = new ReinforcementsParameters([], []),
        ["configs/diplomacy_points"] = SmallDiplomacy.Points,
        ["configs/diplomacy_actions"] = SmallDiplomacy.Prices,
        ["configs/diplomacy_actions_durations"] = new DiplomacyActionsDurationsConfig([]),
        ["configs/diplomacy_modifiers"] = SmallDiplomacy.Modifiers,
        ["configs/diplomacy_constants"] = SmallDiplomacy.Constants,
        ["configs/diplomacy_events"] = new DiplomacyEventsConfig([]),
        ["configs/sympathy/small"] = SmallDiplomacy.Sympathies,
        ["configs/ai_behaviors"] = new AiPlayersBehaviorsParameters([]),
        ["configs/ai_navy_actions"] = new AiNavyActionsParameters([]),
        ["configs/ai_paid_entities"] = new AiPlayersPaidEntitiesParameters([]),
        ["configs/ai_tasks"] = new AiTasksParameters([]),
        ["configs/statistics_factors"] = new StatisticsFactorsSettings(),
        ["configs/statistics_ratings"] = new StatisticsRatingsSettings([]),
        ["configs/gameplay_notifications"] = new GameplayNotificationsConfig([.. Enum.GetValues<GameplayNotificationType>().Select(News)]),
        ["configs/events_info"] = new EventsConfig([]),
        ["configs/events_chains"] = new EventsChainsConfig([]),
        ["configs/events_groups"] = new EventsGroupsConfig([]),
        ["configs/events_chances"] = EveryTurn,
        ["configs/spec_tasks"] = new SpecialTasksConfig([]),
        ["configs/spec_tasks_chances"] = EveryTurn,
        ["configs/fatigue_factors"] = new FatigueValuesSettings(ReadinessFactors),
        ["configs/countries_fatigue_factors"] = new CountriesFatigueSettings(
        [
            new(Nation.Red, startReadiness: 90), new(Nation.Blue, startReadiness: 90), new(Nation.Green, startReadiness: 90),
        ]),
    };

    /// <summary>Nothing comes of it until a test adds events or special tasks.</summary>
    private static readonly ScenariosProbabilityConfig EveryTurn = new([new("Small", startChance: 1, chanceStep: 0)]);

    private static readonly UnitTypeSettings[] Units =
    [
        Unit(TroopsUnitType.Infantry, 1, 26, 4, 3, 2, 2, 0, 0, 0, 0, 1, 4),
        Unit(TroopsUnitType.EliteInfantry, 1, 31, 28, 5, 2, 2, 0, 0, 0, 0, 1.6f, 6),
        Unit(TroopsUnitType.Motorized, 2, 38, 22, 5, 3, 2, 0, 0, 0, 0, 1.7f, 6),
        Unit(TroopsUnitType.Tanks, 2, 52, 30, 9, 2, 3, 0, 0, 0, 0, 2.45f, 9),
        Unit(TroopsUnitType.FieldArtillery, 1, 6, 4, 2, 0, 1, 22, 0, 0, 3, 0.5f, 5),
        Unit(TroopsUnitType.RocketArtillery, 1, 8, 5, 2, 0, 1, 42, 0, 0, 4, 0.6f, 7),
        Unit(TroopsUnitType.Bomber, 1, 0, 0, 0, 3, 7, 25, 0, 0, 12, 1.2f, 10),
        Unit(TroopsUnitType.Fighter, 1, 0, 0, 0, 20, 6, 10, 0, 0, 8, 1, 8),
        Unit(TroopsUnitType.Submarine, 1, 0, 0, 0, 0, 20, 0, 24, 4, 0, 1, 8),
        Unit(TroopsUnitType.Destroyer, 1, 0, 0, 0, 5, 22, 4, 26, 6, 0, 1.2f, 9),
        Unit(TroopsUnitType.Cruiser, 1, 0, 0, 0, 8, 32, 12, 46, 10, 0, 2.2f, 14),
        Unit(TroopsUnitType.Battleship, 1, 0, 0, 0, 12, 50, 28, 78, 18, 0, 3.9f, 22),
    ];

    private static readonly FatigueActionFactor[] ReadinessFactors =
    [
        new(ReadinessChangeAction.CaptureProvince, 0.5f), new(ReadinessChangeAction.CaptureKeyProvince, 3),
        new(ReadinessChangeAction.LostProvince, -0.8f), new(ReadinessChangeAction.LostKeyProvince, -4),
        new(ReadinessChangeAction.ImportantVictory, 0.25f), new(ReadinessChangeAction.ImportantDefeat, -0.4f),
        new(ReadinessChangeAction.Blow, -0.008f), new(ReadinessChangeAction.EnemyDefeat, 6),
        new(ReadinessChangeAction.StartWar, -12), new(ReadinessChangeAction.StartAlliance, 3),
    ];

    private static CountrySettings Country(int id, string name) => new(name, id, Rgba.White, TroopsSetType.None, name, 1, name);

    /// <summary>Titled by its kind. A battle is important from 8 units and 4 deaths on, readiness is low from 20 down.</summary>
    private static NotificationParameters News(GameplayNotificationType type)
    {
        var isBattle = type is >= GameplayNotificationType.UserImportantVictory and <= GameplayNotificationType.EnemyImportantDefeat;
        return new(type, type.ToString(), "", default, "", isBattle ? 8 : -1, isBattle ? 4 : -1, additionalParameters: "20");
    }

    private static UnitTypeSettings Unit(
        TroopsUnitType type, int movePoints, int softAttack, int hardAttack, int groundDefence, int airAttack,
        int airDefence, int tacticAttack, int navyAttack, int navyDefence, int range, float strengthFactor, int experience) =>
        new(type, type.ToString(), "", movePoints, softAttack, hardAttack, groundDefence, airAttack, airDefence, tacticAttack, navyAttack,
            navyDefence, range, strengthFactor, experience);
}
