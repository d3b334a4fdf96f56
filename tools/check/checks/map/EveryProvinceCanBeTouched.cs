using System.Numerics;

namespace MapRoom.ContentCheck;

/// <summary>Does every square of the touch grid lie in a province, every province hold some, and its troops stand in it?</summary>
public sealed class EveryProvinceCanBeTouched : IContentCheck
{
    private const int FewestSquares = 120;

    public void Run(Pack pack, Faults faults)
    {
        foreach (var (name, map) in pack.Maps)
            Check(map, faults.At($"map {name}"));
    }

    private static void Check(BakedMap map, Faults faults)
    {
        var squares = Squares(map.Data).CountBy(map.Data.touchGrid.GetProvinceAt).ToDictionary();
        faults.At("touch grid").Known("province", squares.Keys, map.Ids);
        foreach (var province in map.Provinces)
        {
            var here = faults.At($"province {province.provinceId}");
            here.Expect(squares.GetValueOrDefault(province.provinceId) >= FewestSquares, "is too small to be touched");
            here.Expect(map.Data.touchGrid.GetProvinceAt(province.center / map.Data.general.terrainScale) == province.provinceId,
                "its troops stand outside it");
        }
    }

    private static IEnumerable<Vector3> Squares(MapData map)
    {
        var east = map.general.mapWidthInWorldUnits / 2;
        var north = map.general.mapHeightInWorldUnits / 2;
        var side = (float)ProvincesTouchGrid.TOUCH_GRID_COMPRESSION_FACTOR / map.general.pixelsPerUnit;
        for (var z = north - side / 2; z > -north; z -= side)
            for (var x = side / 2 - east; x < east; x += side)
                yield return new Vector3(x, 0, z);
    }
}
