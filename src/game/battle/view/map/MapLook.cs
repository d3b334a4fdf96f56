using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>How the map looks in a zoom level; on the way between two levels the parts lie between them.</summary>
/// <param name="tint">Share of the owner's colour, the same along the border, light on the relief.</param>
/// <param name="relief">Height of the terrain with its figures and scenery; 0 is a flat map.</param>
/// <param name="political">The political map, from 0 to 1.</param>
public readonly record struct MapLook(Vector3 tint, float relief, float political, float countryNames)
{
    public static readonly MapLook Near = new(new(0.16f, 0.60f, 0.85f), relief: 1, political: 0, countryNames: 0);
    public static readonly MapLook Landscape = new(new(0.20f, 0.55f, 0.62f), relief: 0, political: 0, countryNames: 0);
    public static readonly MapLook Countries = new(new(0.86f, 0.86f, 0.42f), relief: 0, political: 1, countryNames: 0);
    public static readonly MapLook Widest = new(new(0.86f, 0.86f, 0.24f), relief: 0, political: 1, countryNames: 1);

    /// <summary>Wide angles would pull mountains apart, so the ground is a plane in the flat levels.</summary>
    public bool isFlat => relief <= 0;

    /// <summary>Where a place of the landscape is drawn.</summary>
    public Vector3 Flatten(Vector3 place) => place with { Y = place.Y * relief };

    public static MapLook At(MapViewCameraZoomLevel level) => level switch
    {
        MapViewCameraZoomLevel.X1View3D or MapViewCameraZoomLevel.X2View3D => Near,
        MapViewCameraZoomLevel.X3View2DLandscape => Landscape,
        MapViewCameraZoomLevel.X4View2DPolitical => Countries,
        _ => Widest,
    };

    public static MapLook Lerp(in MapLook from, in MapLook to, float part) => new(
        Vector3.Lerp(from.tint, to.tint, part), float.Lerp(from.relief, to.relief, part),
        float.Lerp(from.political, to.political, part), float.Lerp(from.countryNames, to.countryNames, part));
}
