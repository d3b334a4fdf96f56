using System.Numerics;

namespace MapRoom.Tests.Kit;

/// <summary>The map of the small battle; see <see cref="Place"/> for its picture.</summary>
public sealed class SmallMap
    : IMapGeneralConfig, IProvincesPropertiesConfig, IProvincesNeighboursConfig, IProvincesSegmentsConfig, IProvincesRectsConfig,
        IProvincesTouchGrid, IHeightMatrix
{
    private const float Distance = 2;

    private static readonly Dictionary<int, (int X, int Z)> Places = new()
    {
        [Place.RedPort] = (0, 0), [Place.RedCapital] = (1, 0), [Place.RedBorder] = (2, 0),
        [Place.BlueBorder] = (3, 0), [Place.BlueCapital] = (4, 0), [Place.BluePort] = (5, 0),
        [Place.Marsh] = (2, -1), [Place.GreenCapital] = (3, -1), [Place.GreenPort] = (4, -1),
        [Place.WestSea] = (0, -1), [Place.MiddleSea] = (1, -2), [Place.EastSea] = (5, -1),
    };

    private static readonly (int, int)[] Borders =
    [
        (Place.RedPort, Place.RedCapital), (Place.RedCapital, Place.RedBorder), (Place.RedBorder, Place.BlueBorder),
        (Place.BlueBorder, Place.BlueCapital), (Place.BlueCapital, Place.BluePort), (Place.RedCapital, Place.Marsh),
        (Place.RedBorder, Place.Marsh), (Place.Marsh, Place.GreenCapital), (Place.BlueBorder, Place.GreenCapital),
        (Place.GreenCapital, Place.GreenPort), (Place.BlueCapital, Place.GreenPort), (Place.RedPort, Place.WestSea),
        (Place.WestSea, Place.MiddleSea), (Place.MiddleSea, Place.EastSea), (Place.MiddleSea, Place.Marsh),
        (Place.MiddleSea, Place.GreenPort), (Place.EastSea, Place.BluePort), (Place.EastSea, Place.GreenPort),
    ];

    private readonly ProvinceData[] _provinces = [.. Places.OrderBy(place => place.Key).Select(place => Create(place.Key, place.Value))];

    public int mapWidthInPixels => 600;
    public int mapHeightInPixels => 300;
    public float mapWidthInWorldUnits => 6;
    public float mapHeightInWorldUnits => 3;
    public int pixelsPerUnit => 100;
    public int terrainScale => 2;
    public int provincesTotal => _provinces.Length;

    public static bool IsSea(int provinceId) => provinceId >= Place.WestSea;

    public ProvinceData GetProvinceDataAt(int provinceIndex) => _provinces[provinceIndex];

    public ProvinceData? GetProvinceDataBy(int provinceId) => Array.Find(_provinces, province => province.provinceId == provinceId);

    public IReadOnlyList<int> GetProvinceNeighbours(int provinceId) =>
        [.. Borders.Where(border => border.Item1 == provinceId).Select(border => border.Item2),
            .. Borders.Where(border => border.Item2 == provinceId).Select(border => border.Item1)];

    public IReadOnlyList<ProvinceSegment> GetFor(int provinceId) => [];

    public MapRect GetProvinceRect(int provinceId) => default;

    public int GetProvinceAt(Vector3 point) => -1;

    public float GetAvgHeightAt(Vector3 point) => 0;

    private static ProvinceData Create(int id, (int X, int Z) place)
    {
        var here = new ProvinceObjectLocation(new Vector3(place.X * Distance, 0, place.Z * Distance));
        return new ProvinceData(id, neutral: false, IsSea(id),
            new ProvinceObjectsLayout(here, here, here, here, here, here, here, here.object2dModePosition, here.object2dModePosition));
    }
}
