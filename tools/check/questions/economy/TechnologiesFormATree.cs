/*
 * Checks the layout and prerequisites of each technology tree of each union. The public FindFaults
 * walks the trees and names the place, and the private one gathers the faults of a single tree.
 * Indexes and cells need to be unique only within their tree.
 */
using MapRoom.Economy;

namespace MapRoom.ContentCheck;

/// <summary>Does each technology stand in a cell of its own, behind prerequisites that exist and come before it?</summary>
public sealed class TechnologiesFormATree : IQuestion
{
    private const int MostColumns = 3;

    public IEnumerable<string> FindFaults(Pack pack) =>
        from union in pack.Get<ScienceConfig>("configs/science").unions
        from tree in union.trees
        from fault in FindFaults(tree, $"configs/science.json: {union.union}, {tree.type}")
        select fault;

    private static IEnumerable<string> FindFaults(ScienceTreeParameters tree, string place)
    {
        // ToDictionary throws on a repeated key, so only the first technology of each index is
        // kept; the repetition itself is looked for below.
        var byIndex = tree.techs.DistinctBy(tech => tech.index).ToDictionary(tech => tech.index);
        // The last query skips prerequisites that are not in the tree, since Find.Unknown has
        // received them already. A prerequisite in the same line is a fault, so a circle of
        // prerequisites cannot pass. An additional technology may wait for an ordinary one, but
        // not the reverse.
        return
        [
            .. Find.Repeated("the technology", tree.techs.Select(tech => tech.index), place),
            .. Find.Repeated("the cell", tree.techs.Select(tech => (tech.linePosition, tech.columnPosition)), place),
            .. Find.Unknown("technology", tree.techs.SelectMany(tech => tech.blockingTechs.Select(index => (index, $"{place}, technology {tech.index}, blockingTechs"))), byIndex.Keys),
            .. tree.techs.Any(tech => tech is { linePosition: 1, isAdditional: false }) ? Array.Empty<string>() : [$"{place}: no technology stands in line 1, where research begins"],
            .. from tech in tree.techs
               where tech.columnPosition is < 1 or > MostColumns || tech.linePosition < 1 || tech.duration < 1 || tech.price < 0
               select $"{place}, technology {tech.index}: expected columnPosition 1 to {MostColumns}, linePosition and duration 1 or more, no price below 0",
            .. from tech in tree.techs
               from index in tech.blockingTechs
               where byIndex.TryGetValue(index, out var earlier) && (earlier.linePosition >= tech.linePosition || (earlier.isAdditional && !tech.isAdditional))
               select $"{place}, technology {tech.index}: its prerequisite {index} must stand in an earlier line and exist wherever it does",
        ];
    }
}
