using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>The ground as the player sees it: mountains in the near levels, a plane in the flat ones.</summary>
public sealed class ShownGround(WorldMap map, MapLookFade fade) : BaseObject
{
    private const int Halvings = 10;

    /// <summary>
    /// Where a line of sight meets it; null above the horizon. The part of the line between the highest peak and the sea is halved until
    /// its end lies on the slope.
    /// </summary>
    public Vector3? FindAt(MapRay ray)
    {
        if (ray.direction.Y >= 0)
            return null;
        var relief = fade.look.relief;
        var (above, below) = (MapFrame.HighestGround * relief, 0f);
        for (var i = 0; i < Halvings; i++)
        {
            var middle = (above + below) / 2;
            var point = ray.PointAt(middle);
            if (middle > map.data.terrain.HeightAt(new Vector2(point.X, point.Z)) * relief)
                above = middle;
            else
                below = middle;
        }
        return ray.PointAt(below);
    }
}
