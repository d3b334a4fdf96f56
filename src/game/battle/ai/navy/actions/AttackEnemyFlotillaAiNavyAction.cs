namespace MapRoom.Ai;

/// <summary>Attacks a weaker enemy fleet next to the flotilla, together with the other flotillas around that fleet.</summary>
public sealed class AttackEnemyFlotillaAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiNavyAction(provincesSelector, commandsExecutor, random)
{
    private static readonly SuperiorityChances AttackChances = new([new(lowerBound: 110, upperBound: 130),
        new(lowerBound: 130, upperBound: 200), new(lowerBound: 200, float.MaxValue)], [50, 75, 100]);

    protected override bool DoCustomTaskLogic(Flotilla flotilla, IPlayer player, IAiMemory memory)
    {
        if (flotilla.strength <= 0) // 0 / 0 is NaN, which no superiority range would reject
            return false;
        var victims = GetNeighbours(flotilla.provinceId, new EnemyTroopsFilter(player.country.id, atSea: true)).ToList();
        while (victims.Count > 0)
        {
            var index = random.Between(0, victims.Count);
            if (TryAttack(victims[index], flotilla, player))
                return true;
            victims.RemoveAt(index);
        }
        return false;
    }

    private bool TryAttack(AiCommandPossibleTarget victim, Flotilla flotilla, IPlayer player)
    {
        var supports = GetSupports(victim.provinceId, flotilla, player);
        var strength = flotilla.strength;
        foreach (var support in supports)
            strength += support.strength;
        if (!ShouldPerformAction(strength / GetNavyStrength(victim) * 100, AttackChances))
            return false;
        Ranking.SortBestFirst(supports, support => support.strength, support => support.provinceId);
        AttackTogether(victim.provinceId, new SupportProvince(flotilla.provinceId, flotilla.idleUnits, flotilla.strength), supports);
        return true;
    }

    private List<SupportProvince> GetSupports(int victimId, Flotilla flotilla, IPlayer player)
    {
        var supports = new List<SupportProvince>();
        foreach (var sea in GetNeighbours(victimId, new OwnFlotillasFilter(player, freeSlotsRequiredTotal: 0)))
            if (sea.provinceId != flotilla.provinceId && sea.GetIdleUnits(TroopsBranch.Navy) is { Count: > 0 } ships)
                supports.Add(new SupportProvince(sea.provinceId, ships, ships.GetStrength()));
        return supports;
    }
}
