using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Troop queries for the AI. Artillery counts neither in attack nor in defence.</summary>
internal static class AiUnits
{
    /// <summary>The strength of the land units, artillery excluded; 0 without troops.</summary>
    public static float GetFightingStrength(this IPlayerArmyTroops? troops)
    {
        var strength = 0f;
        for (var i = 0; i < troops.GetLandUnitsTotal(); i++)
            if (troops!.GetUnitAt(i, TroopsBranch.Land) is var unit && !unit.IsArtillery())
                strength += unit.strength;
        return strength;
    }

    public static bool HasFightingUnits(this IPlayerArmyTroops? troops) => troops.GetFightingUnitsTotal() > 0;

    public static bool HasArtillery(this IPlayerArmyTroops? troops) => troops.GetFightingUnitsTotal() < troops.GetLandUnitsTotal();

    public static int GetFightingUnitsTotal(this IPlayerArmyTroops? troops)
    {
        var total = 0;
        foreach (var unit in troops.Units(TroopsBranch.Land))
            if (!unit.IsArtillery())
                total++;
        return total;
    }

    /// <summary>Includes artillery.</summary>
    public static void AddIdleLandUnits(this List<RelocatedUnit> units, int provinceId, IPlayer player)
    {
        foreach (var unit in player.army.GetTroopsAt(provinceId).Units(TroopsBranch.Land))
            if (unit.state == TroopsUnitState.Idle)
                units.Add(new RelocatedUnit(unit, provinceId));
    }

    public static int GetLandUnitsTotal(this IPlayerArmyTroops? troops) => troops?.GetUnitsTotal(TroopsBranch.Land) ?? 0;

    public static float GetStrength(this IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        var strength = 0f;
        for (var i = 0; i < units.Count; i++)
            strength += units[i].strength;
        return strength;
    }
}
