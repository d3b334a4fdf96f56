namespace MapRoom.BattleView;

public delegate void ProvincesBaseColorsChangedDelegate(IReadOnlyDictionary<int, Rgba> newColors);

/// <summary>The colour of each land province's owner, strong in the political levels, faint or clear in the near ones.</summary>
public interface IProvincesColorsRepository
{
    event ProvincesBaseColorsChangedDelegate? OnProvincesBasesColorChanged;

    bool useSolidOrdinaryColorForProvinces { get; }

    void UpdateProvinceColor(int provinceId, Rgba color);

    /// <summary>Shows or hides the owners' colours in the near levels, and remembers it.</summary>
    void SwitchOrdinaryProvincesColorsAlpha();
}
