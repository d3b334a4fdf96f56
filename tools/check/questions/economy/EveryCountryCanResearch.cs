/*
 * Follows each player of the scenarios to its set of troops and checks that the science table has
 * a union for it, then compares the trees of each union with the values of ScienceTreeType.
 */
using MapRoom.Economy;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each set of troops that a country uses have all research trees, each once?</summary>
public sealed class EveryCountryCanResearch : IQuestion
{
    private const string File = "configs/science.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var unions = pack.Get<ScienceConfig>("configs/science").unions;
        // Country ids must be unique here, since ToDictionary throws on a repeated key.
        var sets = pack.Get<CountriesConfig>("configs/countries").countries.ToDictionary(country => country.id, country => country.troopsSet);
        // Players missing from the list of countries are left out, as looking up their set would
        // throw.
        var used = pack.Scenarios.SelectMany(scenario => scenario.Players).Where(sets.ContainsKey).Select(country => sets[country]);
        return
        [
            .. Find.Missing("the union", used, unions.Select(union => union.union), File),
            .. Find.Repeated("the union", unions.Select(union => union.union), File),
            .. unions.SelectMany(union => Find.Differences("the tree", Enum.GetValues<ScienceTreeType>(), Array.ConvertAll(union.trees, tree => tree.type), $"{File}: {union.union}")),
        ];
    }
}
