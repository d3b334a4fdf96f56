/*
 * Walks the passive abilities of each country, unique and shared alike, and checks the type and
 * parameters of each effect. Faults are not returned but reported through the Faults object, at
 * the place of the ability's description id. IsObject decides whether the parameters can be read
 * as a JSON object.
 */
using System.Text.Json;

namespace MapRoom.ContentCheck;

/// <summary>Does each ability name effects that exist, with parameters that are JSON? An unknown effect is skipped in silence.</summary>
public sealed class AbilitiesHaveKnownEffects : IQuestion
{
    private const string Address = "configs/countries_passive_abilities";
    /// <summary>
    /// Effect types are compared with this list, so a new effect must be entered here before an
    /// ability may use it.
    /// </summary>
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

    public void Ask(Pack pack, Faults faults)
    {
        foreach (var country in pack.Get<CountriesPassiveAbilitiesConfig>(Address).countriesPassiveAbilities)
            foreach (var ability in country.uniquePassiveAbilities.Concat(country.passiveAbilities))
                foreach (var effect in ability.effects)
                {
                    // Made anew for each effect, though effects of the same ability share one
                    // place; the effect's type or parameters tell them apart.
                    var here = faults.In(Address).At(ability.passiveAbilityDescriptionId);
                    here.Known("effect", effect.type, Effects);
                    here.Expect(IsObject(effect.parameters), $"«{effect.parameters}» is no JSON object");
                }
    }

    /// <summary>
    /// Only an object passes: {"a":1} does, while [1] and 5 are valid JSON of another kind and give
    /// false. Empty text is read as {}, since the parser would throw on it, so an effect may go
    /// without parameters.
    /// </summary>
    private static bool IsObject(string text)
    {
        try
        {
            // The document must be disposed, as it borrows pooled memory; its kind is read before
            // that happens.
            using var parameters = JsonDocument.Parse(text == "" ? "{}" : text);
            return parameters.RootElement.ValueKind == JsonValueKind.Object;
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
