namespace MapRoom.BattleView;

/// <summary>With "data only" the plate is refreshed and the figure goes on with what it does.</summary>
public delegate void ProvinceTroopsInfoChangedDelegate(int provinceId, IProvinceTroopsInfo troopsInfo, bool updateTroopsDataOnly);

public interface IProvinceTroopsInfoProvider
{
    event ProvinceTroopsInfoChangedDelegate? OnProvinceTroopsInfoChanged;

    IReadOnlyDictionary<int, IProvinceTroopsInfo> GetProvincesTroopsInfo();
    IProvinceTroopsInfo GetTroopsInfoAt(int provinceId);
    void UpdateDeselectedProvince(int provinceId);
}
