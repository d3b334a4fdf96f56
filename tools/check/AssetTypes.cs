/*
 * Tells which type belongs to a data file's address, by means of two tables: Files lists whole
 * addresses, while Families gives the beginning and end of addresses whose middle varies. Find
 * asks Files first and Families after it, and answers null for an address that neither knows.
 * Expected hands out the keys of Files, so a line added there also makes the file a required one,
 * whereas a family demands nothing. Addresses carry no file extension, and upper and lower case
 * count.
 */
namespace MapRoom.ContentCheck;

/// <summary>The record type into which each data file is deserialized. A new file needs a line here.</summary>
internal static class AssetTypes
{
    /// <summary>
    /// The indexer form accepts a key that is written twice and silently keeps the later type, so
    /// look for an address before adding it. Several addresses may share one type, as
    /// events_chances and spec_tasks_chances do.
    /// </summary>
    private static readonly Dictionary<string, Type> Files = new()
    {
        ["audio/playlists"] = typeof(PlaylistsConfig),
        ["configs/ai_behaviors"] = typeof(AiPlayersBehaviorsParameters),
        ["configs/ai_navy_actions"] = typeof(AiNavyActionsParameters),
        ["configs/ai_paid_entities"] = typeof(AiPlayersPaidEntitiesParameters),
        ["configs/ai_tasks"] = typeof(AiTasksParameters),
        ["configs/countries"] = typeof(CountriesConfig),
        ["configs/countries_fatigue_factors"] = typeof(CountriesFatigueSettings),
        ["configs/countries_key_features"] = typeof(CountriesKeyFeaturesConfig),
        ["configs/countries_levels"] = typeof(CountriesLevelsConfig),
        ["configs/countries_passive_abilities"] = typeof(CountriesPassiveAbilitiesConfig),
        ["configs/countries_tree"] = typeof(CountriesTreeConfig),
        ["configs/diplomacy_actions"] = typeof(DiplomacyActionsConfig),
        ["configs/diplomacy_actions_durations"] = typeof(DiplomacyActionsDurationsConfig),
        ["configs/diplomacy_constants"] = typeof(DiplomacyConstantsConfig),
        ["configs/diplomacy_events"] = typeof(DiplomacyEventsConfig),
        ["configs/diplomacy_modifiers"] = typeof(DiplomacyModifiersConfig),
        ["configs/diplomacy_points"] = typeof(DiplomacyPointsConfig),
        ["configs/events_chains"] = typeof(EventsChainsConfig),
        ["configs/events_chances"] = typeof(ScenariosProbabilityConfig),
        ["configs/events_groups"] = typeof(EventsGroupsConfig),
        ["configs/events_info"] = typeof(EventsConfig),
        ["configs/fatigue_factors"] = typeof(FatigueValuesSettings),
        ["configs/gameplay_notifications"] = typeof(GameplayNotificationsConfig),
        ["configs/general_game_parameters"] = typeof(GeneralGameParameters),
        ["configs/initial_income"] = typeof(MissionsInitialIncomeParameters),
        ["configs/level_up"] = typeof(UserLevelUpParameters),
        ["configs/loading"] = typeof(LoadingConfig),
        ["configs/maps"] = typeof(MapsParameters),
        ["configs/questions"] = typeof(QuestionsConfig),
        ["configs/reinforcements"] = typeof(ReinforcementsParameters),
        ["configs/release_units_income"] = typeof(UnitsReleaseParameters),
        ["configs/scenarios"] = typeof(ScenariosConfig),
        ["configs/science"] = typeof(ScienceConfig),
        ["configs/science_custom"] = typeof(ScienceCustomConfig),
        ["configs/social_media_config"] = typeof(SocialMediaConfig),
        ["configs/spec_tasks"] = typeof(SpecialTasksConfig),
        ["configs/spec_tasks_chances"] = typeof(ScenariosProbabilityConfig),
        ["configs/start_bonus_units_location"] = typeof(StartBonusUnitsLocationsConfig),
        ["configs/start_bonuses"] = typeof(StartBonusesConfig),
        ["configs/statistics_factors"] = typeof(StatisticsFactorsSettings),
        ["configs/statistics_ratings"] = typeof(StatisticsRatingsSettings),
        ["configs/tasks"] = typeof(MissionsConfig),
        ["configs/units"] = typeof(UnitsParameters),
        ["configs/units_localizations"] = typeof(UnitsLocalizationConfig),
        ["models/palette"] = typeof(ModelsPalette),
        ["models/units"] = typeof(UnitsBattleViewIconsConfig),
        ["sprites/effects/effects"] = typeof(Dictionary<string, EffectSheet>),
    };

    /// <summary>Files of which there is one for each scenario, map or part of the game.</summary>
    private static readonly (string Start, string End, Type Type)[] Families =
    [
        ("audio/sounds/groups/", "", typeof(SoundBank)),
        ("configs/map/", "/decals_layout", typeof(DecalsLayoutParameters)),
        ("configs/map/", "/localization", typeof(ProvincesLocalizationConfig)),
        ("configs/map/", "/zoom_levels", typeof(MapZoomLevelsConfig)),
        ("map/", "/names", typeof(ProvincesNamesLayout)),
        ("configs/reinforcements_atlas_", "", typeof(ReinforcementsIconsAtlas)),
        ("configs/relations/", "", typeof(StartCountriesRelationsConfig)),
        ("configs/sympathy/", "", typeof(CountriesSympathyConfig)),
        ("configs/scenario_", "", typeof(ScenarioMapParameters)),
    ];

    /// <summary>Files that have to be there.</summary>
    public static IEnumerable<string> Expected => Files.Keys;

    /// <summary>
    /// For "configs/map/europe/localization" Files has no entry, so the families are tried in turn
    /// until the one ending in "/localization" gives ProvincesLocalizationConfig. If none fits,
    /// FirstOrDefault returns a tuple of nulls, and the result is null instead of an exception. No
    /// address can match two of the present families; should a new one overlap another, the earlier
    /// line wins.
    /// </summary>
    public static Type? Find(string address) =>
        Files.GetValueOrDefault(address) ?? Families.FirstOrDefault(family => Belongs(address, family.Start, family.End)).Type;

    /// <summary>
    /// Ordinal comparison gives the same answer under every culture. The part between start and end
    /// is not looked at, so it may hold further slashes.
    /// </summary>
    private static bool Belongs(string address, string start, string end) =>
        address.StartsWith(start, StringComparison.Ordinal) && address.EndsWith(end, StringComparison.Ordinal);
}
