namespace MapRoom.ContentCheck;

/// <summary>Does each technology have its icon?</summary>
public sealed class TechnologiesHaveIcons : IContentCheck
{
    private const string Address = "configs/science";

    public void Run(Pack pack, Faults faults)
    {
        var icons = pack.Sprites("graphics/atlas/science");
        foreach (var union in pack.Get<ScienceConfig>(Address).unions)
            foreach (var tree in union.trees)
                foreach (var tech in tree.techs)
                    faults.In(Address).At($"{union.union}").At($"{tree.type}").At($"technology {tech.index}")
                        .Known("sprite", $"science_icons-{tree.type}-{tech.iconName}".ToLowerInvariant(), icons);
    }
}
