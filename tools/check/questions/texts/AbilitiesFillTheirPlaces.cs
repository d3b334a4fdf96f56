using System.Text.Json;
using System.Text.RegularExpressions;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each ability's text use only values that its effects have?</summary>
public sealed class AbilitiesFillTheirPlaces : IQuestion
{
    private static readonly Regex Place = new(@"\[([a-z_]+)(\d)\]");

    public IEnumerable<string> FindFaults(Pack pack) =>
        from country in pack.Get<CountriesPassiveAbilitiesConfig>("configs/countries_passive_abilities").countriesPassiveAbilities
        from ability in country.uniquePassiveAbilities.Concat(country.passiveAbilities)
        from texts in pack.Texts.Values
        from place in Place.Matches(texts.GetValueOrDefault(ability.passiveAbilityDescriptionId, ""))
        where !HasValue(ability, place.Groups[1].Value, int.Parse(place.Groups[2].Value, CultureInfo.InvariantCulture))
        select $"{ability.passiveAbilityDescriptionId}: {place.Value} stays empty; no such effect has «{place.Groups[1].Value}»";

    private static bool HasValue(PassiveAbilityParameters ability, string name, int effect)
    {
        if (effect >= ability.effects.Length || ability.effects[effect].parameters == "")
            return false;
        using var parameters = JsonDocument.Parse(ability.effects[effect].parameters);
        return parameters.RootElement.TryGetProperty(name, out _);
    }
}
