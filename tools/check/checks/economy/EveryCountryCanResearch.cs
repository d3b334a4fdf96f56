namespace MapRoom.ContentCheck;

/// <summary>Does each set of troops that a country uses have all research trees, each once?</summary>
public sealed class EveryCountryCanResearch : IContentCheck
{
    private const string Address = "configs/science";

    public void Run(Pack pack, Faults faults)
    {
        var unions = pack.Get<ScienceConfig>(Address).unions;
        var players = pack.Scenarios.SelectMany(scenario => scenario.Players).ToHashSet();
        var countries = pack.Get<CountriesConfig>("configs/countries").countries.Where(country => players.Contains(country.id));
        faults.In(Address).Complete("union", unions.Select(union => union.union), countries.Select(country => country.troopsSet));
        faults.In(Address).Once("union", unions.Select(union => union.union));
        foreach (var union in unions)
            faults.In(Address).At($"{union.union}")
                .Exactly("tree", union.trees.Select(tree => tree.type), Enum.GetValues<ScienceTreeType>());
    }
}
