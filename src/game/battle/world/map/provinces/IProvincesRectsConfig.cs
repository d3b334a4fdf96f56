namespace MapRoom.World;

/// <summary>The rectangle around each province, in map pixels.</summary>
public interface IProvincesRectsConfig
{
    MapRect GetProvinceRect(int provinceId);
}
