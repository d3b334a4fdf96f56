using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A piece of scenery on the ground. The angle turns it from south towards east.</summary>
public readonly record struct SceneryDecal(string model, Vector2 place, float angle, float size)
{
    /// <summary>Nature gives way to names; buildings don't.</summary>
    public bool isNature => model.Split('_')[0] is "conifers" or "broadleaf" or "bushes" or "rocks";
}
