namespace MapRoom.World;

/// <summary>All provinces of the map. Their ids are one range without gaps.</summary>
public interface IProvincesRepository
{
    int provincesTotal { get; }

    /// <summary>In the order of their ids.</summary>
    IProvince GetProvinceAt(int index);

    IProvince GetProvinceBy(int provinceId);
}
