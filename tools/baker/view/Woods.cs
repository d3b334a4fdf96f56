using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Lets whole woods grow around the single trees of the drawing, clear of troops, buildings, waters and borders.</summary>
public sealed class Woods
{
    private const int Companions = 4;
    private const float Nearest = 10, Farthest = 27, GoldenAngle = 2.4f; // lengths are map pixels
    private const float RoomForTroops = 30, RoomForBuildings = 17, RoomForWater = 9, RoomForBorders = 7;

    private readonly MapPlan _plan;
    private readonly Vector2[] _troops, _buildings;
    private readonly Vector2[][] _waters;

    private Woods(MapPlan plan)
    {
        _plan = plan;
        _troops = Array.ConvertAll(plan.Drawing.Provinces, province => province.troops);
        _buildings = [.. plan.Scenery.Where(thing => !thing.IsNature).Select(thing => thing.place)];
        _waters = [.. plan.Lines.Rivers, .. plan.Lines.Lakes];
    }

    /// <summary>The drawn scenery and the woods.</summary>
    public static IEnumerable<SceneryThing> Grow(MapPlan plan) =>
        plan.Scenery.Concat(plan.Scenery.Where(thing => thing.IsTree).SelectMany(new Woods(plan).GrowAround));

    private IEnumerable<SceneryThing> GrowAround(SceneryThing trees)
    {
        for (var i = 1; i <= Companions; i++)
        {
            var (sine, cosine) = MathF.SinCos(trees.turn + i * GoldenAngle);
            var place = trees.place + float.Lerp(Nearest, Farthest, (float)i / Companions) * new Vector2(cosine, sine);
            if (IsFree(place, trees.place))
                yield return new SceneryThing(trees.model, place, (trees.turn + 97 * i) % 360, trees.size * (1 - 0.08f * i));
        }
    }

    private bool IsFree(Vector2 place, Vector2 origin) =>
        !Array.Exists(_troops, troops => Vector2.Distance(troops, place) < RoomForTroops)
        && !Array.Exists(_buildings, building => Vector2.Distance(building, place) < RoomForBuildings)
        && HasOneOwner(place, _plan.ProvinceAt(_plan.Space.ToWorld(origin)))
        && !Array.Exists(_waters, water => IsNear(water, place));

    private bool HasOneOwner(Vector2 place, int province) =>
        new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY }
            .All(way => _plan.ProvinceAt(_plan.Space.ToWorld(place + RoomForBorders * way)) == province);

    private static bool IsNear(Vector2[] line, Vector2 place)
    {
        for (var i = 1; i < line.Length; i++)
            if (Lines.DistanceTo(line[i - 1], line[i], place) < RoomForWater)
                return true;
        return false;
    }
}
