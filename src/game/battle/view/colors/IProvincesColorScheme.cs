namespace MapRoom.BattleView;

public delegate void ProvincesColorChangedDelegate(IReadOnlyDictionary<int, Rgba> provincesNewColors);

/// <summary>Colours laid over the provinces for a while: selections and possible destinations.</summary>
public interface IProvincesColorScheme
{
    event ProvincesColorChangedDelegate? OnProvincesColorChanged;

    void SetProvinceColor(int provinceId, Rgba color);
    void SetProvincesColors(IReadOnlyList<int> provincesIds, Rgba color);
    void ResetProvinceColor(int provinceId);
    void ResetProvincesColors(IReadOnlyList<int> provincesIds);
}
