namespace MapRoom.ContentCheck;

/// <summary>Can each country with missions be unlocked on its scenario's map, and the first one be played at once?</summary>
public sealed class CountriesWithMissionsCanBeChosen : IContentCheck
{
    private const string Address = "configs/tasks", Tutorial = "Tutorial";
    private const int TutorialCountry = 34;

    public void Run(Pack pack, Faults faults)
    {
        var missions = pack.Get<MissionsConfig>(Address).scenarios;
        faults.In(Address).Exactly("scenario", missions.Select(scenario => scenario.scenarioId), pack.ScenarioIds);
        var tree = pack.Get<CountriesTreeConfig>("configs/countries_tree").countries.ToLookup(country => country.map);
        foreach (var scenario in pack.Scenarios)
        {
            var countries = tree[scenario.Parameters.map].ToArray();
            var open = countries.Where(country => country.blockingCountries is null or []).Select(country => country.id).ToArray();
            var here = faults.In(Address).At(scenario.Id);
            here.Known("country in configs/countries_tree", scenario.Playable, Array.ConvertAll(countries, country => country.id));
            here.At("the first country").Known("country that is open from the start", scenario.Playable.Take(1), open);
            here.Expect(scenario.Id != Tutorial || scenario.Playable is [TutorialCountry], $"needs the country {TutorialCountry} alone");
        }
    }
}
