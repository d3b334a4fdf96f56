using MapRoom.Economy;

namespace MapRoom.ContentCheck;

/// <summary>Does each technology have its icon?</summary>
public sealed class TechnologiesHaveIcons : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) => Find.Unknown(
        "sprite",
        from union in pack.Get<ScienceConfig>("configs/science").unions
        from tree in union.trees
        from tech in tree.techs
        select ($"science_icons-{tree.type}-{tech.iconName}".ToLowerInvariant(), $"configs/science.json: {union.union}, {tree.type}, technology {tech.index}"),
        pack.Sprites("graphics/atlas/science"));
}
