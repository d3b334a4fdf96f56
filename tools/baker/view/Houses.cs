using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Moves houses off the names and signs on the ground. What needs the water, such as docks, stays.</summary>
public static class Houses
{
    private const int Directions = 16;
    private const float Step = 3, Farthest = 66, RoomBetween = 20, RoomForBorders = 8; // map pixels
    private static readonly string[] Kinds = ["city", "town", "village", "ruins", "bunker", "factory", "derrick", "airfield"];

    /// <summary>Returns all scenery; the provinces' towns are given at their final places, and the rest makes way for them too.</summary>
    public static SceneryThing[] MoveOffNames(MapPlan plan, FreeGround ground, SceneryThing[] towns)
    {
        SceneryThing[] things = [.. plan.Scenery.Except(plan.Towns.Values), .. towns];
        for (var i = 0; i < things.Length; i++)
            if (IsInTheWay(things[i]))
                things[i] = things[i] with { place = FindPlace(i, things, plan, ground) };
        return Array.FindAll(things, thing => !IsInTheWay(thing) && !(thing.IsNature && IsInTown(thing)));

        bool IsInTheWay(SceneryThing thing) =>
            Kinds.Contains(thing.Kind) && (plan.Names.AreHiddenBy(thing) || !towns.Contains(thing) && IsInTown(thing));

        bool IsInTown(SceneryThing thing) => Array.Exists(towns, town => Vector2.Distance(town.place, thing.place) < RoomBetween);
    }

    /// <summary>The nearest one; a house without any stays in the way, and is left out.</summary>
    private static Vector2 FindPlace(int house, SceneryThing[] things, MapPlan plan, FreeGround ground)
    {
        var home = things[house].place;
        var province = ground.ProvinceAt(home);
        for (var way = Step; way <= Farthest; way += Step)
            for (var i = 0; i < Directions; i++)
            {
                var (sine, cosine) = MathF.SinCos(2 * MathF.PI * i / Directions);
                var place = home + way * new Vector2(cosine, sine);
                if (ground.Has(place, province, RoomForBorders) && !plan.Names.AreHiddenBy(things[house] with { place = place })
                    && !things.Where((other, j) => j != house && !other.IsNature && Vector2.Distance(other.place, place) < RoomBetween)
                        .Any())
                    return place;
            }
        return home;
    }
}
