namespace MapRoom.BattleView;

/// <summary>A province as the front lines see it.</summary>
public interface IMapProvince
{
    int provinceId { get; }
    int ownerCountryId { get; }
    bool isUserProvince { get; }
    IReadOnlyDictionary<int, ProvinceOwnerStatus> neighbours { get; }
}
