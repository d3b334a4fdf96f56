using MapRoom.Meta;

namespace MapRoom.ContentCheck;

/// <summary>Can each country with missions be unlocked on its scenario's map, and the first one be played at once?</summary>
public sealed class CountriesWithMissionsCanBeChosen : IQuestion
{
    private const string Tutorial = "Tutorial";
    private const int TutorialCountry = 34;

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var tree = pack.Get<CountriesTreeConfig>("configs/countries_tree").countries;
        var missions = pack.Get<MissionsConfig>("configs/tasks").scenarios;
        return
        [
            .. Find.Differences("the scenario", pack.Scenarios.Select(scenario => scenario.Id).ToArray(), Array.ConvertAll(missions, scenario => scenario.scenarioId), "configs/tasks.json"),
            .. from scenario in pack.Scenarios
               let countries = tree.Where(country => country.map == scenario.Parameters.map).ToArray()
               from fault in Find.Unknown("country in configs/countries_tree", scenario.Playable.Select(country => (country, $"configs/tasks.json: {scenario.Id}")), countries.Select(country => country.id))
                   .Concat(Find.Unknown("country that is open from the start", scenario.Playable.Take(1).Select(country => (country, $"configs/tasks.json: {scenario.Id}, the first country")), countries.Where(country => country.blockingCountries is null or []).Select(country => country.id)))
               select fault,
            .. pack.Scenarios.Any(scenario => scenario.Id == Tutorial && scenario.Playable.SequenceEqual([TutorialCountry])) ? Array.Empty<string>() : [$"configs/tasks.json: {Tutorial} needs the country {TutorialCountry} alone"],
        ];
    }
}
