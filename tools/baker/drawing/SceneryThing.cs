using System.Numerics;

namespace MapRoom.Baker;

/// <summary>One piece of scenery in map pixels, turned by so many degrees from north towards east.</summary>
public sealed record SceneryThing(string model, Vector2 place, float turn, float size)
{
    private static readonly string[] Trees = ["conifers", "broadleaf"], SmallNature = ["bushes", "rocks"];

    public bool IsTree => Trees.Contains(Kind);

    public bool IsNature => IsTree || SmallNature.Contains(Kind);

    public string Kind => model.Split('_')[0];
}
