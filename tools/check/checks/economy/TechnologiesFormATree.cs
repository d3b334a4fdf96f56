namespace MapRoom.ContentCheck;

/// <summary>Does each technology stand in a cell of its own, behind prerequisites that exist and are joined to it in plain sight?</summary>
public sealed class TechnologiesFormATree : IContentCheck
{
    private const string Address = "configs/science";
    private const int MaxColumns = 3;

    public void Run(Pack pack, Faults faults)
    {
        foreach (var union in pack.Get<ScienceConfig>(Address).unions)
            foreach (var tree in union.trees)
                Check(tree.techs, faults.In(Address).At($"{union.union}").At($"{tree.type}"));
    }

    private static void Check(TechnologyParameters[] techs, Faults faults)
    {
        faults.Once("technology", techs.Select(tech => tech.index));
        faults.Once("cell", techs.Select(tech => (tech.linePosition, tech.columnPosition)));
        faults.Expect(techs.Any(tech => tech is { linePosition: 1, isAdditional: false }),
            "no technology stands in line 1, where research begins");
        var byIndex = techs.DistinctBy(tech => tech.index).ToDictionary(tech => tech.index);
        foreach (var tech in techs)
            Check(tech, byIndex, faults.At($"technology {tech.index}"));
    }

    private static void Check(TechnologyParameters tech, Dictionary<int, TechnologyParameters> byIndex, Faults faults)
    {
        faults.Expect(tech.columnPosition is > 0 and <= MaxColumns, $"columnPosition must be 1 to {MaxColumns}");
        faults.Expect(tech is { linePosition: > 0, duration: > 0, price: >= 0 },
            "linePosition and duration must be 1 or more, price 0 or more");
        faults.At("blockingTechs").Known("technology", tech.blockingTechs, byIndex.Keys);
        foreach (var earlier in tech.blockingTechs.Where(byIndex.ContainsKey).Select(index => byIndex[index]))
        {
            faults.Expect(earlier.linePosition < tech.linePosition, $"its prerequisite {earlier.index} must stand in an earlier line");
            foreach (var between in byIndex.Values.Where(other => IsInTheWay(other, earlier, tech)))
                faults.Add($"the line from its prerequisite {earlier.index} passes under technology {between.index}: move one of them");
            faults.Expect(!earlier.isAdditional || (tech.isAdditional && (tech.isAllBlocking || tech.blockingTechs.Length == 1)),
                $"its prerequisite {earlier.index} does not exist everywhere: make it additional too, and let it need all prerequisites");
        }
    }

    /// <summary>A connection turns right behind the prerequisite and then runs along the column of its technology.</summary>
    private static bool IsInTheWay(TechnologyParameters other, TechnologyParameters prerequisite, TechnologyParameters tech) =>
        other.columnPosition == tech.columnPosition
        && other.linePosition > prerequisite.linePosition && other.linePosition < tech.linePosition;
}
