/*
 * Checks the tables behind a country's page: passive abilities and key features must cover each
 * player of the scenarios without repeating a country, the icons of the features must be in their
 * atlas, and abilities must unlock at a level that exists.
 */
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each country that stands on a map have its abilities and key features? Its page opens for any country.</summary>
public sealed class EveryCountryHasItsPage : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var abilities = pack.Get<CountriesPassiveAbilitiesConfig>("configs/countries_passive_abilities").countriesPassiveAbilities;
        var features = pack.Get<CountriesKeyFeaturesConfig>("configs/countries_key_features").countriesKeyFeatures;
        // Its length is the highest level: with 10 entries, an unlockLevel of 1 or 10 passes, and
        // 0 or 11 is reported.
        var levels = pack.Get<CountriesLevelsConfig>("configs/countries_levels").experience;
        // A country may play in several scenarios, so its id is kept once for the two lookups
        // below.
        var players = pack.Scenarios.SelectMany(scenario => scenario.Players).Distinct().ToArray();
        // Each icon carries the country that uses it, so an unknown sprite can be traced to its
        // row.
        var icons = features.SelectMany(country => country.keyFeatures.Select(feature => (feature.iconName, $"configs/countries_key_features.json: country {country.countryId}")));
        return
        [
            .. Find.Repeated("the country", abilities.Select(country => country.countryId), "configs/countries_passive_abilities.json"),
            .. Find.Missing("the country", players, abilities.Select(country => country.countryId), "configs/countries_passive_abilities.json"),
            .. Find.Repeated("the country", features.Select(country => country.countryId), "configs/countries_key_features.json"),
            .. Find.Missing("the country", players, features.Select(country => country.countryId), "configs/countries_key_features.json"),
            .. Find.Unknown("sprite", icons, pack.Sprites("graphics/atlas/countries_key_features")),
            .. from country in abilities
               from ability in country.uniquePassiveAbilities.Concat(country.passiveAbilities)
               where ability.unlockLevel < 1 || ability.unlockLevel > levels.Length
               select $"configs/countries_passive_abilities.json: {ability.passiveAbilityDescriptionId}, unlockLevel is {ability.unlockLevel}, expected 1 to {levels.Length}",
        ];
    }
}
