namespace MapRoom.BattleView;

/// <summary>The colour of each land province's owner, and whether the near levels show it too.</summary>
public interface IProvincesColorsRepository
{
    bool useSolidOrdinaryColorForProvinces { get; }

    void UpdateProvinceColor(int provinceId, Rgba color);

    /// <summary>Shows or hides the owners' colours in the near levels, and remembers it.</summary>
    void SwitchOrdinaryProvincesColorsAlpha();
}
