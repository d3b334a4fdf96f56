using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>
/// What only the picture of a map needs, baked from the map's drawing: an asset such as "map/europe/picture". Lines are places
/// of the ground (east, north) in world units.
/// </summary>
public sealed record MapPictureData(
    TerrainHeights terrain,
    Vector2[][] borders,
    (int Right, int Left)[] borderSides,
    Vector2[][] rivers,
    ProvinceFill[] fills,
    PaperPicture paper,
    short[] coast,
    byte[] seaDepths,
    IReadOnlyDictionary<string, SolidModel> scenery,
    IReadOnlyDictionary<string, SolidModel> bases,
    SceneryDecal[] decals)
{
    /// <summary>Width of the picture of distances to the coast, in texels, and their unit in map pixels.</summary>
    public const int CoastWidth = 2048;
    public const float CoastUnit = 1 / 128f;

    public const int SeaDepthsWidth = 512;
}
