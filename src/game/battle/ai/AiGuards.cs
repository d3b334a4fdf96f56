using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>How many fighting units stay where others leave, so that nobody walks in behind their backs.</summary>
internal static class AiGuards
{
    /// <summary>What stays at a border where the neighbours are weak when others are needed elsewhere.</summary>
    public const int QuietBorderGuard = 2;

    /// <summary>Whatever happens at the front.</summary>
    private const int OwnCapitalGuard = 8;

    /// <summary>
    /// Enough while hardly an enemy stands at the gates: the others may take back what lies around the capital, or cross the sea.
    /// </summary>
    private const int QuietCapitalGuard = 4;

    /// <summary>In the provinces that the user must take to win.</summary>
    private const int ObjectiveGuard = 5;

    private const int KeyProvinceGuard = 2;
    private const int BorderGuard = 1;

    /// <summary>A lone unit would be an easy prey for an army next door.</summary>
    private const int GuardAgainstArmy = 3;

    private const int LeastArmy = 8;

    public static bool IsImportant(this IBattle battle, int provinceId) =>
        battle.IsProvinceKey(provinceId) || battle.IsProvinceCapital(provinceId);

    /// <summary>The capital that the country began with.</summary>
    public static bool IsOwnCapital(this IBattle battle, int provinceId, IPlayer player) =>
        battle.IsProvinceCapital(provinceId) && battle.IsHome(provinceId, player.country.id);

    /// <summary>What no relocation takes away, the user's goals aside.</summary>
    public static int GetGuard(this IBattle battle, int provinceId, IPlayer player)
    {
        if (battle.IsOwnCapital(provinceId, player))
            return OwnCapitalGuard;
        return battle.IsImportant(provinceId) ? KeyProvinceGuard : 0;
    }

    /// <summary>The user must not walk into what his mission asks for, whoever else leaves the province.</summary>
    public static int GetObjectiveGuard(this IAiBattleCommandsExecutor commandsExecutor, int provinceId) =>
        commandsExecutor.IsWantedByUser(provinceId) ? ObjectiveGuard : 0;

    public static int GetGuard(this IBattle battle, int provinceId, IPlayer player, IAiBattleCommandsExecutor commandsExecutor) =>
        Math.Max(battle.GetGuard(provinceId, player), commandsExecutor.GetObjectiveGuard(provinceId));

    /// <summary>
    /// Ordinary provinces need no guard against the victim, only against the other enemies around. Key provinces keep theirs: once
    /// the front has moved on, there may be nobody left to send back. Guns that have fired can't follow, and hold nothing on their own.
    /// </summary>
    public static int GetGuardBehindAttack(this IBattle battle, int provinceId, int victimId, IPlayer player)
    {
        var largestArmy = battle.GetLargestArmyNextDoor(provinceId, victimId, player.country.id);
        if (battle.IsOwnCapital(provinceId, player))
            return largestArmy > 0 || battle.GetProvinceTroops(victimId).GetFightingUnitsTotal() > QuietCapitalGuard
                ? OwnCapitalGuard
                : QuietCapitalGuard;
        if (!battle.GetProvinceTroops(victimId).HasFightingUnits() && battle.OpensCapital(victimId, player.country.id))
            return 0; // worth any province
        var needsGuard = largestArmy > 0 || player.army.GetTroopsAt(provinceId).HasArtillery();
        var borderGuard = largestArmy >= LeastArmy ? GuardAgainstArmy : BorderGuard;
        return Math.Max(needsGuard ? borderGuard : 0, battle.GetGuard(provinceId, player));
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
