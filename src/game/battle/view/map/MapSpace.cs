using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>
/// The one place of the view that knows how the world's ground (x east, z north) and map pixels (y south) belong together.
/// </summary>
public static class MapSpace
{
    /// <summary>The rectangle around both.</summary>
    public static MapRect Join(this MapRect one, MapRect other)
    {
        var x = MathF.Min(one.x, other.x);
        var y = MathF.Min(one.y, other.y);
        return new MapRect(x, y, MathF.Max(one.x + one.width, other.x + other.width) - x,
            MathF.Max(one.y + one.height, other.y + other.height) - y);
    }

    /// <summary>The dirty rectangles of circles on the ground.</summary>
    public static EntitiesPool<ChangedMapRect> FindRects(this IMapGeneralConfig map, params (Vector2 Center, float Radius)[] circles)
    {
        var rects = new EntitiesPool<ChangedMapRect>(circles.Length);
        foreach (var (center, radius) in circles)
            rects.AddEntity(new ChangedMapRect(provinceId: -1, map.ToPixels(center - new Vector2(radius), center + new Vector2(radius))));
        return rects;
    }

    /// <summary>The whole map on the ground.</summary>
    public static GroundRect GetGround(this IMapGeneralConfig map) =>
        GroundRect.Around(Vector2.Zero, new Vector2(map.mapWidthInWorldUnits, map.mapHeightInWorldUnits) * map.terrainScale);

    /// <summary>The rectangle of map pixels between the south-west and the north-east corner of a piece of ground.</summary>
    public static MapRect ToPixels(this IMapGeneralConfig map, Vector2 southWest, Vector2 northEast)
    {
        var scale = (float)map.pixelsPerUnit / map.terrainScale;
        return new MapRect(southWest.X * scale + map.mapWidthInPixels / 2f, map.mapHeightInPixels / 2f - northEast.Y * scale,
            (northEast.X - southWest.X) * scale, (northEast.Y - southWest.Y) * scale);
    }
}
