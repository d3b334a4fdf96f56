/*
 * Keeps the provinces in the order given. GetProvinceDataAt takes a position in it;
 * GetProvinceDataBy searches for an id from the start, so its cost grows with the map.
 */
namespace MapRoom.World;

public sealed class ProvincesPropertiesConfig(IReadOnlyList<ProvinceData> provinces) : IProvincesPropertiesConfig
{
    public int provincesTotal => provinces.Count;

    public ProvinceData GetProvinceDataAt(int provinceIndex) => provinces[provinceIndex];

    public ProvinceData? GetProvinceDataBy(int provinceId)
    {
        foreach (var province in provinces)
            if (province.provinceId == provinceId)
                return province;
        return null;
    }
}
