using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>How many fighting units stay where others leave, so that nobody walks in behind their backs.</summary>
internal static class AiGuards
{
    /// <summary>Where the war is decided: half of a full province. The others must be free to attack from there.</summary>
    private const int VitalGuard = 6;

    /// <summary>Beside an army. A single unit would be a gift.</summary>
    private const int RearGuard = 2;

    /// <summary>On all other borders, behind those that an army threatens, and in the cities that no enemy can reach.</summary>
    private const int Picket = 1;

    /// <summary>What may break through: three fresh units of infantry.</summary>
    private const float ArmyStrength = 200;

    public static bool IsImportant(this IBattle battle, int provinceId) =>
        battle.IsProvinceKey(provinceId) || battle.IsProvinceCapital(provinceId);

    /// <summary>What stays unless the province is given up.</summary>
    /// <param name="victimId">The province that the others attack. Nobody will come from there.</param>
    public static int GetGuard(
        this IBattle battle, int provinceId, IPlayer player, IAiBattleCommandsExecutor commandsExecutor, int? victimId = null)
    {
        if (commandsExecutor.IsWantedByUser(provinceId) || battle.IsOwnCapital(provinceId, player))
            return VitalGuard;
        if (battle.GetEnemyNeighboursStrength(provinceId, player.country.id, victimId) >= ArmyStrength)
            return RearGuard;
        return battle.IsImportant(provinceId) || battle.IsBoundary(provinceId, player.country.id, victimId)
            || battle.IsSecondLine(provinceId, player) ? Picket : 0;
    }

    /// <summary>The capital that the country began with.</summary>
    private static bool IsOwnCapital(this IBattle battle, int provinceId, IPlayer player) =>
        battle.IsProvinceCapital(provinceId) && battle.IsHome(provinceId, player.country.id);

    private static bool IsSecondLine(this IBattle battle, int provinceId, IPlayer player)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (player.IsOwnerOf(neighbour.provinceId)
                && battle.GetEnemyNeighboursStrength(neighbour.provinceId, player.country.id) >= ArmyStrength)
                return true;
        return false;
    }

    /// <summary>The idle fighting units that may leave. The weakest are the guard.</summary>
    public static List<IPlayerArmyTroopsUnit> GetUnitsBeyondGuard(this IPlayerArmyTroops? troops, int guard)
    {
        var units = new List<IPlayerArmyTroopsUnit>();
        foreach (var unit in troops.Units(TroopsBranch.Land))
            if (unit.state == TroopsUnitState.Idle && !unit.IsArtillery())
                units.Add(unit);
        for (var missing = guard - (troops.GetFightingUnitsTotal() - units.Count); missing > 0 && units.Count > 0; missing--)
            units.Remove(units.MinBy(unit => unit.strength)!);
        return units;
    }

    /// <summary>The idle units that may leave, with all artillery: it guards nothing.</summary>
    public static List<IPlayerArmyTroopsUnit> GetReserves(this IPlayerArmyTroops? troops, int guard)
    {
        var units = troops.GetUnitsBeyondGuard(guard);
        foreach (var unit in troops.Units(TroopsBranch.Land))
            if (unit.state == TroopsUnitState.Idle && unit.IsArtillery())
                units.Add(unit);
        return units;
    }
}
