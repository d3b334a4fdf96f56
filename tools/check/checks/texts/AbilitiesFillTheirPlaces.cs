using System.Text.Json;
using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each ability's text use only values that its effects have?</summary>
public sealed class AbilitiesFillTheirPlaces : IContentCheck
{
    private static readonly Regex Place = new(@"\[([a-z_]+)(\d)\]");

    public void Run(Pack pack, Faults faults)
    {
        foreach (var country in pack.Get<CountriesPassiveAbilitiesConfig>("configs/countries_passive_abilities").countriesPassiveAbilities)
            foreach (var ability in country.uniquePassiveAbilities.Concat(country.passiveAbilities))
                foreach (var texts in pack.Texts.Values)
                {
                    var term = ability.passiveAbilityDescriptionId;
                    Check(texts.GetValueOrDefault(term, ""), ability, faults.At(term));
                }
    }

    private static void Check(string text, PassiveAbilityParameters ability, Faults faults)
    {
        foreach (Match place in Place.Matches(text))
            faults.Expect(HasValue(ability, place.Groups[1].Value, place.Groups[2].Value[0] - '0'),
                $"{place.Value} stays empty; no such effect has this value");
    }

    private static bool HasValue(PassiveAbilityParameters ability, string name, int effect)
    {
        if (effect >= ability.effects.Length || ability.effects[effect].parameters == "")
            return false;
        using var parameters = JsonDocument.Parse(ability.effects[effect].parameters);
        return parameters.RootElement.TryGetProperty(name, out _);
    }
}
