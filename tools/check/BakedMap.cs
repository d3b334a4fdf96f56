using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>A map's baked data with what several questions ask of it.</summary>
public sealed class BakedMap(string address, MapData data)
{
    public string Address => address;
    public MapData Data => data;

    /// <summary>In the order of the file.</summary>
    public ProvinceData[] Provinces { get; } = [.. Enumerable.Range(0, data.provinces.provincesTotal).Select(data.provinces.GetProvinceDataAt)];

    public bool Has(int province) => province >= Provinces[0].provinceId && province < Provinces[0].provinceId + Provinces.Length;

    public bool IsSea(int province) => Provinces[province - Provinces[0].provinceId].provinceOcean;

    public int[] Land { get; } = [.. Enumerable.Range(0, data.provinces.provincesTotal).Select(data.provinces.GetProvinceDataAt).Where(province => !province.provinceOcean).Select(province => province.provinceId)];
}
