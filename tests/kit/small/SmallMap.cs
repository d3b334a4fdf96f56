/*
 * Builds the map data of the small battle from two tables, one of places on a grid and one of
 * borders. `Create` turns each place into a province and looks up its neighbours, and leaves
 * segments, rectangles and the touch grid without content. `IsSea` also serves `SmallBattlePlan`,
 * so the map and the scenario agree on which provinces are water.
 */
using System.Numerics;

namespace MapRoom.Tests.Kit;

/// <summary>The map of the small battle; see <see cref="Place"/> for its picture.</summary>
public static class SmallMap
{
    private const float Distance = 2;

    /// <summary>
    /// Order matters: the neighbour, segment and rectangle configs receive only a first id,
    /// `RedPort`, and arrays without ids. Keep the places in ascending id order without gaps, or
    /// provinces get each other's neighbours.
    /// </summary>
    private static readonly (int Id, int X, int Z)[] Places =
    [
        (Place.RedPort, 0, 0), (Place.RedCapital, 1, 0), (Place.RedBorder, 2, 0), (Place.BlueBorder, 3, 0), (Place.BlueCapital, 4, 0),
        (Place.BluePort, 5, 0), (Place.Marsh, 2, -1), (Place.GreenCapital, 3, -1), (Place.GreenPort, 4, -1), (Place.WestSea, 0, -1),
        (Place.MiddleSea, 1, -2), (Place.EastSea, 5, -1),
    ];

    /// <summary>
    /// Each border is listed once, in either direction; listing it both ways would make the
    /// neighbours appear twice.
    /// </summary>
    private static readonly (int, int)[] Borders =
    [
        (Place.RedPort, Place.RedCapital), (Place.RedCapital, Place.RedBorder), (Place.RedBorder, Place.BlueBorder),
        (Place.BlueBorder, Place.BlueCapital), (Place.BlueCapital, Place.BluePort), (Place.RedCapital, Place.Marsh),
        (Place.RedBorder, Place.Marsh), (Place.Marsh, Place.GreenCapital), (Place.BlueBorder, Place.GreenCapital),
        (Place.GreenCapital, Place.GreenPort), (Place.BlueCapital, Place.GreenPort), (Place.RedPort, Place.WestSea),
        (Place.WestSea, Place.MiddleSea), (Place.MiddleSea, Place.EastSea), (Place.MiddleSea, Place.Marsh),
        (Place.MiddleSea, Place.GreenPort), (Place.EastSea, Place.BluePort), (Place.EastSea, Place.GreenPort),
    ];

    /// <summary>
    /// Relies on the seas having the highest ids, so a new land province must be numbered below
    /// `WestSea`.
    /// </summary>
    public static bool IsSea(int provinceId) => provinceId >= Place.WestSea;

    /// <summary>A new instance each time, since loading a scenario modifies it.</summary>
    public static MapData Create()
    {
        var general = new MapGeneralConfig(600, 300);
        return new MapData(
            general,
            new ProvincesPropertiesConfig([.. Places.Select(CreateProvince)]),
            new ProvincesNeighboursConfig(Place.RedPort, [.. Places.Select(place => NeighboursOf(place.Id))]),
            new ProvincesSegmentsConfig(Place.RedPort, [.. Places.Select(_ => Array.Empty<ProvinceSegment>())]),
            new ProvincesRectsConfig(Place.RedPort, new MapRect[Places.Length]),
            new ProvincesTouchGrid(general, []),
            new TerrainHeights(general, columns: 1, new float[4]));
    }

    /// <summary>
    /// Reads the borders from both ends, which keeps neighbourhood mutual. For `Marsh` the first
    /// query gives `GreenCapital`, and the second adds `RedCapital`, `RedBorder` and `MiddleSea`.
    /// </summary>
    private static int[] NeighboursOf(int id) =>
    [
        .. Borders.Where(border => border.Item1 == id).Select(border => border.Item2),
        .. Borders.Where(border => border.Item2 == id).Select(border => border.Item1),
    ];

    private static ProvinceData CreateProvince((int Id, int X, int Z) place)
    {
        // Grid steps are scaled by 2 on flat ground, so `EastSea` at (5, -1) lies at (10, 0, -2).
        var here = new ProvinceObjectLocation(new Vector3(place.X * Distance, 0, place.Z * Distance));
        return new ProvinceData(place.Id, neutral: false, IsSea(place.Id),
            new ProvinceObjectsLayout(here, here));
    }
}
