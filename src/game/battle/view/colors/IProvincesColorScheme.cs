namespace MapRoom.BattleView;

public delegate void ProvincesColorChangedDelegate(IReadOnlyDictionary<int, Rgba> provincesNewColors);

/// <summary>Colours laid over the provinces for a while: selections and possible destinations.</summary>
public interface IProvincesColorScheme
{
    /// <summary>Marks a province that is a destination but has no room for the troops: the map outlines it without hatching.</summary>
    static readonly Rgba FullProvinceColor = new(1, 1, 1, 0.1f);

    event ProvincesColorChangedDelegate? OnProvincesColorChanged;

    /// <summary>Lightens a province and does no more: an outline or hatching would make a destination of it.</summary>
    /// <param name="brightness">From 0.5, which leaves the province as it is, to 1.</param>
    static Rgba Light(float brightness) => new(brightness, brightness, brightness, 0.5f);

    void SetProvinceColor(int provinceId, Rgba color);
    void SetProvincesColors(IReadOnlyList<int> provincesIds, Rgba color);
    void ResetProvinceColor(int provinceId);
    void ResetProvincesColors(IReadOnlyList<int> provincesIds);
}
