namespace MapRoom.BattleView;

/// <summary>The signs of provinces in the order in which they stand in a row, and their pictures.</summary>
public static class ProvinceSigns
{
    public static readonly (ProvincePropertyType Type, string Picture)[] InOrder =
    [
        (ProvincePropertyType.Capital, "province_capital"), (ProvincePropertyType.Key, "province_key"),
        (ProvincePropertyType.Armed, "province_armed"),
        (ProvincePropertyType.Strategical, "province_strategical"), (ProvincePropertyType.Airfield, "province_airfield"),
        (ProvincePropertyType.Port, "province_port"), (ProvincePropertyType.Dock, "province_dock"),
    ];

    public static int CountSigns(this ProvinceIconsRenderer icons, int provinceId)
    {
        var count = 0;
        foreach (var (type, _) in InOrder)
            count += icons.ShowsIcon(provinceId, type) ? 1 : 0;
        return count;
    }
}
