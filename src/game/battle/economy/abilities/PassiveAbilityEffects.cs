namespace MapRoom.Economy;

/// <summary>The kinds of effects, by the names that "configs/countries_passive_abilities" calls them.</summary>
public static class PassiveAbilityEffects
{
    public static readonly IReadOnlyDictionary<string, Type> ByName = new Dictionary<string, Type>
    {
        ["additional_science_points"] = typeof(AdditionalSciencePointsAbility),
        ["additional_start_diplomacy_points"] = typeof(AdditionalStartDiplomacyPointsPassiveAbility),
        ["captured_province_reward"] = typeof(CaptureProvinceRewardAbility),
        ["completed_tech_auto_research"] = typeof(CompletedTechnologyUnlocksNextAbility),
        ["completed_tech_reward"] = typeof(CompletedTechnologyRewardAbility),
        ["damage_modifier"] = typeof(DamageModifierPassiveAbility),
        ["decrease_science_technology_research_time"] = typeof(DecreaseTechnologyResearchTimeAbility),
        ["diplomacy_action_cashback"] = typeof(DiplomacyActionCashbackAbility),
        ["diplomacy_action_readiness_reward"] = typeof(DiplomacyActionReadinessRewardAbility),
        ["diplomacy_actions_discount"] = typeof(DiplomacyActionsDiscountAbility),
        ["diplomacy_points_income"] = typeof(DiplomacyPointsIncomePassiveAbility),
        ["fatigue_resistance"] = typeof(ResistanceToFatigueDefeatAbility),
        ["first_research_science_level"] = typeof(FirstResearchIncreaseScienceLevelAbility),
        ["free_reinforcement_after_war"] = typeof(FreeReinforcementAfterWarAbility),
        ["free_reinforcement_at_start"] = typeof(FreeReinforcementsAtStartAbility),
        ["from_readiness_bonus"] = typeof(FromReadinessBonusAbility),
        ["global_fatigue_factor"] = typeof(GlobalFatigueFactorAbility),
        ["increase_diplomacy_actions_success"] = typeof(IncreaseDiplomacyActionsSuccessAbility),
        ["increase_dissolution_divisions_resources"] = typeof(IncreaseDissolutionDivisionsResPassiveAbility),
        ["increase_resources_income_exact"] = typeof(ExactIncreaseResourcesIncomeAbility),
        ["increase_resources_income_percent"] = typeof(PercentIncreaseResourcesIncomeAbility),
        ["increase_resources_income_provinces"] = typeof(IncreaseResourcesIncomeForProvincesAbility),
        ["max_diplomacy_points"] = typeof(MaxDiplomacyPointsPassiveAbility),
        ["minimum_resources_income"] = typeof(MinimumResourcesIncomeAbility),
        ["reinforcements_cooldown_decrease"] = typeof(ReinforcementsCooldownDecreaseAbility),
        ["reinforcements_discount"] = typeof(ReinforcementsPriceDecreaseAbility),
        ["science_technology_discount"] = typeof(ScienceTechnologyDiscountAbility),
        ["spawn_reinforcements_everywhere"] = typeof(ReinforcementsSpawnEverywhereAbility),
        ["spawn_volunteers_enemy_defeat"] = typeof(SpawnVolunteersForEnemyDefeatAbility),
        ["spawn_volunteers_great_defeat"] = typeof(SpawnVolunteersForGreatDefeatAbility),
        ["start_tech_cashback"] = typeof(StartTechnologyCashbackAbility),
        ["to_readiness_bonus"] = typeof(ToReadinessBonusAbility),
        ["unit_parameters_modifier"] = typeof(UnitParametersInCombatModifierAbility),
        ["units_regeneration_bonus"] = typeof(UnitsRegenerationBonusAbility),
        ["unlimited_diplomacy_points"] = typeof(UnlimitedDiplomacyPointsAbility),
    };
}
