using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The one place of the view that knows how the world's ground (x east, z north) and map pixels (y south) belong together.</summary>
public static class MapSpace
{
    /// <summary>The whole map on the ground.</summary>
    public static GroundRect GetGround(this IMapGeneralConfig map) =>
        GroundRect.Around(Vector2.Zero, new Vector2(map.mapWidthInWorldUnits, map.mapHeightInWorldUnits) * map.terrainScale);

    /// <summary>The place of the ground (east, north) that a map pixel shows.</summary>
    public static Vector2 ToGround(this IMapGeneralConfig map, Vector2 pixel) =>
        new Vector2(pixel.X - map.mapWidthInPixels / 2f, map.mapHeightInPixels / 2f - pixel.Y) * map.terrainScale / map.pixelsPerUnit;

    /// <summary>The rectangle of map pixels between the south-west and the north-east corner of a piece of ground.</summary>
    public static MapRect ToPixels(this IMapGeneralConfig map, Vector2 southWest, Vector2 northEast)
    {
        var scale = (float)map.pixelsPerUnit / map.terrainScale;
        return new MapRect(southWest.X * scale + map.mapWidthInPixels / 2f, map.mapHeightInPixels / 2f - northEast.Y * scale,
            (northEast.X - southWest.X) * scale, (northEast.Y - southWest.Y) * scale);
    }
}
