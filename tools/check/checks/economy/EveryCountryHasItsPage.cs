namespace MapRoom.ContentCheck;

/// <summary>Does each country that stands on a map have its abilities and key features? Its page opens for any country.</summary>
public sealed class EveryCountryHasItsPage : IContentCheck
{
    private const string Abilities = "configs/countries_passive_abilities", Features = "configs/countries_key_features";
    private const int FeaturePlaces = 4;

    public void Run(Pack pack, Faults faults)
    {
        var players = pack.Scenarios.SelectMany(scenario => scenario.Players).Distinct().ToArray();
        CheckAbilities(pack, players, faults.In(Abilities));
        CheckFeatures(pack, players, faults.In(Features));
    }

    private static void CheckAbilities(Pack pack, int[] players, Faults faults)
    {
        var countries = pack.Get<CountriesPassiveAbilitiesConfig>(Abilities).countriesPassiveAbilities;
        var levels = pack.Get<CountriesLevelsConfig>("configs/countries_levels").experience.Length;
        faults.Once("country", countries.Select(country => country.countryId));
        faults.Complete("country", countries.Select(country => country.countryId), players);
        foreach (var ability in countries.SelectMany(country => country.uniquePassiveAbilities.Concat(country.passiveAbilities)))
            faults.At(ability.passiveAbilityDescriptionId).Expect(ability.unlockLevel > 0 && ability.unlockLevel <= levels,
                $"unlockLevel must be 1 to {levels}");
    }

    private static void CheckFeatures(Pack pack, int[] players, Faults faults)
    {
        var countries = pack.Get<CountriesKeyFeaturesConfig>(Features).countriesKeyFeatures;
        var icons = pack.Sprites("graphics/atlas/countries_key_features");
        faults.Once("country", countries.Select(country => country.countryId));
        faults.Complete("country", countries.Select(country => country.countryId), players);
        foreach (var country in countries)
        {
            var here = faults.At($"country {country.countryId}");
            here.Known("sprite", country.keyFeatures.Select(feature => feature.iconName), icons);
            here.Expect(country.keyFeatures.Length is > 0 and <= FeaturePlaces, $"the page has room for 1 to {FeaturePlaces} key features");
        }
    }
}
