/*
 * Samples the touch grid of each map and compares it with the provinces. Squares yields the middle
 * of each grid square, and FindFaults counts these points by the province that the grid names
 * there. The counts show both strangers and provinces that are too small.
 */
using System.Numerics;
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does every square of the touch grid lie in a province, every province hold some, and its troops stand in it?</summary>
public sealed class EveryProvinceCanBeTouched : IQuestion
{
    private const int FewestSquares = 30;

    public IEnumerable<string> FindFaults(Pack pack) => pack.Maps.Values.SelectMany(FindFaults);

    private static IEnumerable<string> FindFaults(BakedMap map)
    {
        var squares = Squares(map.Data).CountBy(point => map.Data.touchGrid.GetProvinceAt(point)).ToDictionary();
        if (squares.Keys.Where(id => !map.Has(id)).ToArray() is { Length: > 0 } strangers)
            yield return $"{map.Address}: the touch grid holds {string.Join(", ", strangers)}, which are no provinces";
        foreach (var province in map.Provinces)
        {
            // A province without any square is missing from the counts and gets 0 here.
            if (squares.GetValueOrDefault(province.provinceId) < FewestSquares)
                yield return $"{map.Address}: province {province.provinceId} is too small to be touched";
            // The centre is divided by terrainScale before the grid is asked.
            if (map.Data.touchGrid.GetProvinceAt(province.center / map.Data.general.terrainScale) != province.provinceId)
                yield return $"{map.Address}: the troops of province {province.provinceId} stand outside it";
        }
    }

    private static IEnumerable<Vector3> Squares(MapData map)
    {
        var (east, north) = (map.general.mapWidthInWorldUnits / 2, map.general.mapHeightInWorldUnits / 2);
        var side = (float)ProvincesTouchGrid.TOUCH_GRID_COMPRESSION_FACTOR / map.general.pixelsPerUnit;
        // The map is centred on the origin, and half a side is added to reach the middle of a
        // square. With east at 5 and a side of 1, x runs from -4.5 to 4.5, ten points in a row.
        for (var z = north - side / 2; z > -north; z -= side)
            for (var x = side / 2 - east; x < east; x += side)
                yield return new Vector3(x, 0, z);
    }
}
