/*
 * Checks the tree in which countries are unlocked, separately for each map. The public FindFaults
 * groups the rows by map and looks up their ids, and the private one tests the cells and blockers
 * of one group. A blocker must therefore stand on the same map as the country it holds back.
 */
using MapRoom.Meta;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Can every country be unlocked: blockers that exist and stand in earlier lines, each country in a cell of its own?</summary>
public sealed class CountriesUnlockInOrder : IQuestion
{
    private const string File = "configs/countries_tree.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var countries = pack.Get<CountriesConfig>("configs/countries").countries.Select(country => country.id).ToArray();
        return from map in pack.Get<CountriesTreeConfig>("configs/countries_tree").countries.GroupBy(country => country.map)
               from fault in Find.Unknown("country", map.Select(country => (country.id, $"{File}: {map.Key}")), countries).Concat(FindFaults([.. map], $"{File}: {map.Key}"))
               select fault;
    }

    private static IEnumerable<string> FindFaults(CountryUnlockSettings[] tree, string place)
    {
        // The first row of a repeated country sets its line, as ToDictionary would throw on the
        // second.
        var lines = tree.DistinctBy(country => country.id).ToDictionary(country => country.id, country => country.linePosition);
        // A missing list of blockers counts as empty. Blockers must stand in a strictly lower
        // line, so two countries cannot wait for each other.
        return
        [
            .. Find.Repeated("the country", tree.Select(country => country.id), place),
            .. Find.Repeated("the cell", tree.Select(country => (country.linePosition, country.columnPosition)), place),
            .. from country in tree
               from blocker in country.blockingCountries ?? []
               where !lines.TryGetValue(blocker, out var line) || line >= country.linePosition
               select $"{place}: country {country.id} waits for {blocker}, which does not stand in an earlier line",
        ];
    }
}
