namespace MapRoom.ContentCheck;

/// <summary>Can every country be unlocked: blockers that exist and stand in earlier lines, each country in a cell of its own?</summary>
public sealed class CountriesUnlockInOrder : IContentCheck
{
    private const string Address = "configs/countries_tree";
    private const int MaxColumns = 3;

    public void Run(Pack pack, Faults faults)
    {
        var countries = pack.Get<CountriesConfig>("configs/countries").countries.Select(country => country.id).ToHashSet();
        foreach (var map in pack.Get<CountriesTreeConfig>(Address).countries.GroupBy(country => country.map))
        {
            faults.In(Address).At(map.Key).Known("country", map.Select(country => country.id), countries);
            Check([.. map], faults.In(Address).At(map.Key));
        }
    }

    private static void Check(CountryUnlockSettings[] tree, Faults faults)
    {
        faults.Once("country", tree.Select(country => country.id));
        faults.Once("cell", tree.Select(country => (country.linePosition, country.columnPosition)));
        foreach (var country in tree)
        {
            var here = faults.At($"country {country.id}");
            var earlier = tree.Where(other => other.linePosition < country.linePosition).Select(other => other.id).ToArray();
            here.Known("blocking country in an earlier line", country.blockingCountries ?? [], earlier);
            here.Expect(country is { linePosition: > 0, columnPosition: > 0 and <= MaxColumns },
                $"linePosition must be 1 or more, columnPosition 1 to {MaxColumns}");
        }
    }
}
