namespace MapRoom.World;

/// <summary>One record for each province of the map. Its order decides the order of players and units.</summary>
public interface IProvincesPropertiesConfig
{
    int provincesTotal { get; }
    ProvinceData GetProvinceDataAt(int provinceIndex);

    /// <summary>None when the map has no such province.</summary>
    ProvinceData? GetProvinceDataBy(int provinceId);
}
