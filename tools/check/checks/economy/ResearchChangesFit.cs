namespace MapRoom.ContentCheck;

/// <summary>Does each scenario change only technologies that its countries have, and leave something to research?</summary>
public sealed class ResearchChangesFit : IContentCheck
{
    private const string Address = "configs/science_custom";

    public void Run(Pack pack, Faults faults)
    {
        var trees = pack.Get<ScienceConfig>("configs/science").unions.ToDictionary(union => union.union, union => union.trees);
        var sets = pack.Get<CountriesConfig>("configs/countries").countries.ToLookup(country => country.id, country => country.troopsSet);
        var custom = pack.Get<ScienceCustomConfig>(Address);
        foreach (var scenario in pack.Scenarios)
            foreach (var country in scenario.Players)
                foreach (var changes in custom.GetTreesCustomization(scenario.Id, country))
                {
                    var here = faults.In(Address).At(scenario.Id).At($"country {country}").At($"{changes.treeType}");
                    foreach (var set in sets[country].Where(trees.ContainsKey))
                        Check(changes, Array.Find(trees[set], tree => tree.type == changes.treeType)?.techs ?? [], here);
                }
    }

    private static void Check(ScienceTreeCustomization changes, TechnologyParameters[] techs, Faults faults)
    {
        var used = changes.startingTechs.Concat(changes.finalTechs).Concat(changes.additionalTechs);
        faults.Known("technology", used, Array.ConvertAll(techs, tech => tech.index));
        var known = techs.ToLookup(tech => changes.startingTechs.Contains(tech.index));
        var open = techs.Where(tech => IsOpen(tech, changes.startingTechs)).ToHashSet();
        foreach (var tech in known[true].Except(open))
            faults.Add($"technology {tech.index} is known from the start, but not its prerequisites");
        faults.Expect(known[false].Any(tech => open.Contains(tech) && !tech.isAdditional), "nothing is left to research at the start");
    }

    private static bool IsOpen(TechnologyParameters tech, int[] known) =>
        tech.blockingTechs.Length == 0
            || (tech.isAllBlocking ? tech.blockingTechs.All(known.Contains) : tech.blockingTechs.Any(known.Contains));
}
