using System.Text.Json;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each ability name effects that exist, with parameters that are JSON? An unknown effect is skipped in silence.</summary>
public sealed class AbilitiesHaveKnownEffects : IQuestion
{
    private static readonly string[] Effects =
    [
        "additional_science_points", "additional_start_diplomacy_points", "captured_province_reward", "completed_tech_auto_research",
        "completed_tech_reward", "damage_modifier", "decrease_science_technology_research_time", "diplomacy_action_cashback",
        "diplomacy_action_readiness_reward", "diplomacy_actions_discount", "diplomacy_points_income", "fatigue_resistance",
        "first_research_science_level", "free_reinforcement_after_war", "free_reinforcement_at_start", "from_readiness_bonus",
        "global_fatigue_factor", "increase_diplomacy_actions_success", "increase_dissolution_divisions_resources",
        "increase_resources_income_exact", "increase_resources_income_percent", "increase_resources_income_provinces",
        "max_diplomacy_points", "minimum_resources_income", "reinforcements_cooldown_decrease", "reinforcements_discount",
        "science_technology_discount", "spawn_reinforcements_everywhere", "spawn_volunteers_enemy_defeat", "spawn_volunteers_great_defeat",
        "start_tech_cashback", "to_readiness_bonus", "unit_parameters_modifier", "units_regeneration_bonus", "unlimited_diplomacy_points",
    ];

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var effects = from country in pack.Get<CountriesPassiveAbilitiesConfig>("configs/countries_passive_abilities").countriesPassiveAbilities
                      from ability in country.uniquePassiveAbilities.Concat(country.passiveAbilities)
                      from effect in ability.effects
                      select (effect, Place: $"configs/countries_passive_abilities.json: {ability.passiveAbilityDescriptionId}");
        return Find.Unknown("effect", effects.Select(it => (it.effect.type, it.Place)), Effects)
            .Concat(from it in effects where !IsObject(it.effect.parameters) select $"{it.Place}: «{it.effect.parameters}» is no JSON object");
    }

    private static bool IsObject(string text)
    {
        try
        {
            using var parameters = JsonDocument.Parse(text == "" ? "{}" : text);
            return parameters.RootElement.ValueKind == JsonValueKind.Object;
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
