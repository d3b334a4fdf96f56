/*
 * Grows up to four smaller trees around each given tree and returns only the new ones, so the
 * caller has to join them to the rest. A companion that would stand on taken ground, in another
 * province or too near a building is left out without a substitute.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Lets whole woods grow around the single trees of the drawing.</summary>
public sealed class Woods(SceneryThing[] things, FreeGround ground)
{
    private const int Companions = 4;
    private const float Nearest = 10, Farthest = 27, GoldenAngle = 2.4f, RoomForBuildings = 17, RoomForBorders = 7; // map pixels

    private readonly Vector2[] _buildings = [.. things.Where(thing => !thing.IsNature).Select(thing => thing.place)];

    public IEnumerable<SceneryThing> Grow() => things.Where(thing => thing.IsTree).SelectMany(GrowAround);

    private IEnumerable<SceneryThing> GrowAround(SceneryThing trees)
    {
        var province = ground.ProvinceAt(trees.place);
        for (var i = 1; i <= Companions; i++)
        {
            var (sine, cosine) = MathF.SinCos(trees.turn + i * GoldenAngle);
            // The companions spiral outwards, 14.25, 18.5, 22.75 and 27 pixels away and each 2.4
            // radians further round, while their size falls from 0.92 to 0.68 of the tree's.
            var place = trees.place + float.Lerp(Nearest, Farthest, (float)i / Companions) * new Vector2(cosine, sine);
            if (ground.Has(place, province, RoomForBorders)
                && !Array.Exists(_buildings, building => Vector2.Distance(building, place) < RoomForBuildings))
                yield return new SceneryThing(trees.model, place, (trees.turn + 97 * i) % 360, trees.size * (1 - 0.08f * i));
        }
    }
}
