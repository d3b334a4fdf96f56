using System.Text.Json;

namespace MapRoom.ContentCheck;

/// <summary>Can the abilities do what their parameters say?</summary>
public sealed class AbilitiesHaveSoundValues : IContentCheck
{
    private const string Address = "configs/countries_passive_abilities";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var country in pack.Get<CountriesPassiveAbilitiesConfig>(Address).countriesPassiveAbilities)
        {
            var mathTypes = new HashSet<BonusMathType>();
            foreach (var ability in country.uniquePassiveAbilities.Concat(country.passiveAbilities))
                foreach (var effect in ability.effects)
                    Check(effect, mathTypes, faults.In(Address).At(ability.passiveAbilityDescriptionId));
            faults.In(Address).At($"country {country.countryId}").Expect(mathTypes.Count <= 1,
                "all its «unit_parameters_modifier» effects count by the first one's math_type; give them the same");
        }
    }

    private static void Check(AbilityEffectParameters effect, HashSet<BonusMathType> mathTypes, Faults faults)
    {
        try
        {
            var values = new AbilityValues(effect.parameters);
            faults.Expect(float.IsInteger(values.Get<float>("amount")), "«amount» must be a whole number, as the description shows it");
            if (effect.type is "to_readiness_bonus" or "from_readiness_bonus")
                faults.Expect(values.Get<float>("amount") >= -100,
                    "no percentage turns a loss into a gain: let «amount» be -100 or more, or use «global_fatigue_factor»");
            if (effect.type == "unit_parameters_modifier")
                mathTypes.Add(values.Get<BonusMathType>("math_type"));
            if (effect.type.StartsWith("spawn_volunteers", StringComparison.Ordinal))
                faults.Expect(TroopsBranches.Of(values.Get<TroopsUnitType>("unit_type")) == TroopsBranch.Land,
                    "volunteers must be land units");
        }
        catch (Exception error) when (error is InvalidDataException or JsonException)
        {
            faults.Add(error.Message);
        }
    }
}
