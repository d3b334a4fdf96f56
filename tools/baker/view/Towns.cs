/*
 * Picks a settlement for each province and seeks it a spot by the province's name. Find chooses
 * one from the scenery or makes up a village; MoveToNames takes the towns from plan.Towns and
 * weighs a grid of places and sizes for each. A moved town stays in its province, clear of troops
 * and not hiding names; where no candidate fits, it stays as drawn.
 */
using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Each province is named after its largest settlement, which has to stand by the name.</summary>
public static class Towns
{
    private const int GridReach = 20;
    private const float GridStep = 2.5f, RoomForBorders = 10, RoomForTroops = 18, BaseRadius = 17, Outskirts = 50; // map pixels

    /// <summary>Costs, counted in world units of distance from the wished place.</summary>
    private const float Shrinking = 1.5f, OverBorder = 0.5f, Astray = 10;

    private static readonly string[] LargestFirst = ["city", "town", "village"];
    private static readonly float[] Sizes = [1, 0.8f, 0.65f, 0.5f];
    private static readonly Vector2 AboveName = new(0, 0.3f);
    /// <summary>
    /// These are 41 by 41 shifts, reaching 50 pixels or 1 world unit each way.
    /// </summary>
    private static readonly Vector2[] Shifts =
    [
        .. from south in Enumerable.Range(-GridReach, 2 * GridReach + 1)
           from east in Enumerable.Range(-GridReach, 2 * GridReach + 1)
           select new Vector2(east, south) * GridStep,
    ];

    /// <summary>By province, where the drawing has them. A province without a settlement gets a village.</summary>
    public static Dictionary<int, SceneryThing> Find(MapPlan plan)
    {
        var provinces = Array.FindAll(plan.Drawing.Provinces, province => province.town != null);
        // The sort is stable and the lookup keeps its order, so the first of a group is of the
        // largest kind, and among equals the one that comes first in the scenery.
        var settlements = plan.Scenery.Where(thing => LargestFirst.Contains(thing.Kind))
            .OrderBy(thing => Array.IndexOf(LargestFirst, thing.Kind)).ToLookup(thing => OwnerOf(thing, provinces, plan));
        return provinces.ToDictionary(province => province.id, province =>
            settlements[province.id].FirstOrDefault() ?? new SceneryThing("village_1", province.town!.Value, turn: 0, size: 1));
    }

    /// <summary>
    /// Names are found by the province's position, not its id. AsOrdered keeps that order although
    /// several threads share the work.
    /// </summary>
    public static SceneryThing[] MoveToNames(MapPlan plan, FreeGround ground) =>
    [
        .. plan.Drawing.Provinces.Index().Where(entry => plan.Towns.ContainsKey(entry.Item.id)).AsParallel().AsOrdered()
            .Select(entry => MoveToName(entry.Item, plan.Names.English[entry.Index], plan.Names.Russian[entry.Index], plan, ground)),
    ];

    /// <summary>In crowded country the drawing has some cities just across their province's border.</summary>
    private static int OwnerOf(SceneryThing settlement, DrawnProvince[] provinces, MapPlan plan)
    {
        var nearest = provinces.MinBy(Distance)!;
        // Only a city less than 50 pixels from the nearest town point can belong to a province it
        // does not stand in.
        var isItsCity = settlement.Kind == "city" && Distance(nearest) < Outskirts;
        return isItsCity ? nearest.id : plan.ProvinceAt(plan.Space.ToWorld(settlement.place));

        float Distance(DrawnProvince province) => Vector2.Distance(province.town!.Value, settlement.place);
    }

    private static SceneryThing MoveToName(
        DrawnProvince province, NameFootprint english, NameFootprint russian, MapPlan plan, FreeGround ground)
    {
        var town = plan.Towns[province.id];
        var wish = english.middle + AboveName;
        // The lowest cost wins. Size 0.8 costs 1.5 * 0.2 = 0.3, as much as 0.3 world units of
        // distance. Distance, shrinking and border together stay below 2.7, so a place too far
        // from either name, at 10 more, comes only after all the others.
        var candidates =
            from size in Sizes
            from shift in Shifts
            let moved = town with { place = plan.Space.ToPixel(wish) + shift, size = town.size * size }
            where ground.ProvinceAt(moved.place) == province.id
            where Vector2.Distance(moved.place, province.troops) > BaseRadius + RoomForTroops * moved.size
            let place = plan.Space.ToWorld(moved.place)
            let isAstray = MathF.Max(english.DistanceTo(place), russian.DistanceTo(place)) > NameFootprint.TownReach
            let isInside = ground.IsWithin(moved.place, province.id, RoomForBorders * moved.size)
            orderby Vector2.Distance(place, wish) + Shrinking * (1 - size) + (isInside ? 0 : OverBorder) + (isAstray ? Astray : 0)
            select moved;
        return candidates.FirstOrDefault(moved => !plan.Names.AreHiddenBy(moved), town);
    }
}
