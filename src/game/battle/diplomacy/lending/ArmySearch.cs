namespace MapRoom.Diplomacy;

internal static class ArmySearch
{
    public static (IPlayerArmyTroopsUnit Unit, int ProvinceId)? FindUnit(this IPlayerArmy army, int unitId)
    {
        foreach (var provinceId in army.troopsProvinces)
            if (army.GetTroopsAt(provinceId)!.GetUnitBy(unitId) is { } unit)
                return (unit, provinceId);
        return null;
    }
}
