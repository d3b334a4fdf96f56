/*
 * Answers whether a place on the map is free for scenery. The constructor gathers the troops of
 * all provinces and joins rivers and lakes into one list of lines; Has then tests a place against
 * both and, through IsWithin, against the borders of the province.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Knows where something can stand without touching troops, waters or borders. All lengths are map pixels.</summary>
public sealed class FreeGround
{
    private const float RoomForTroops = 27, RoomForWater = 9;

    private static readonly Vector2[] Ways = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    private readonly MapPlan _plan;
    private readonly Vector2[] _troops;
    private readonly Vector2[][] _waters;

    public FreeGround(MapPlan plan)
    {
        _plan = plan;
        _troops = Array.ConvertAll(plan.Drawing.Provinces, province => province.troops);
        _waters = [.. plan.Lines.Rivers, .. plan.Lines.Lakes];
    }

    public int ProvinceAt(Vector2 place) => _plan.ProvinceAt(_plan.Space.ToWorld(place));

    /// <summary>Whether the place and everything around it belongs to the province.</summary>
    public bool Has(Vector2 place, int province, float roomForBorders) =>
        !Array.Exists(_troops, troops => Vector2.Distance(troops, place) < RoomForTroops)
        && IsWithin(place, province, roomForBorders)
        && !Array.Exists(_waters, water => IsNear(water, place));

    /// <summary>
    /// Only four points at the given distance are looked up, not the place itself: with room 8, the
    /// place (100, 50) is judged by (108, 50), (92, 50), (100, 58) and (100, 42).
    /// </summary>
    public bool IsWithin(Vector2 place, int province, float roomForBorders) =>
        Array.TrueForAll(Ways, way => ProvinceAt(place + roomForBorders * way) == province);

    private static bool IsNear(Vector2[] line, Vector2 place)
    {
        for (var i = 1; i < line.Length; i++)
            if (Lines.DistanceTo(line[i - 1], line[i], place) < RoomForWater)
                return true;
        return false;
    }
}
