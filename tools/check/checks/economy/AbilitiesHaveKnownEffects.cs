using System.Text.Json;

namespace MapRoom.ContentCheck;

/// <summary>
/// Does each ability name effects that exist, with parameters that are valid JSON? An unknown effect is skipped silently.
/// </summary>
public sealed class AbilitiesHaveKnownEffects : IContentCheck
{
    private const string Address = "configs/countries_passive_abilities";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var country in pack.Get<CountriesPassiveAbilitiesConfig>(Address).countriesPassiveAbilities)
            foreach (var ability in country.uniquePassiveAbilities.Concat(country.passiveAbilities))
                foreach (var effect in ability.effects)
                {
                    var here = faults.In(Address).At(ability.passiveAbilityDescriptionId);
                    here.Known("effect", effect.type, [.. PassiveAbilityEffects.ByName.Keys]);
                    here.Expect(IsObject(effect.parameters), $"«{effect.parameters}» is no JSON object");
                }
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
