namespace MapRoom.ContentCheck;

/// <summary>A map's baked data with what several checks need of it.</summary>
public sealed class BakedMap
{
    private readonly ProvinceData[] _provinces;

    public BakedMap(MapData data)
    {
        Data = data;
        _provinces = [.. Enumerable.Range(0, data.provinces.provincesTotal).Select(data.provinces.GetProvinceDataAt)];
        Ids = Array.ConvertAll(_provinces, province => province.provinceId);
        var kinds = _provinces.ToLookup(province => province.provinceOcean, province => province.provinceId);
        Land = kinds[false].ToHashSet();
        Seas = kinds[true].ToHashSet();
    }

    public MapData Data { get; }

    /// <summary>In the order of the file.</summary>
    public IReadOnlyList<ProvinceData> Provinces => _provinces;

    /// <summary>The ids of all provinces.</summary>
    public int[] Ids { get; }
    public HashSet<int> Land { get; }
    public HashSet<int> Seas { get; }

    public IReadOnlyList<int> NeighboursOf(int province) => Data.neighbours.GetProvinceNeighbours(province);
}
