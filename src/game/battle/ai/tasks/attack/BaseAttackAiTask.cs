using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>
/// For each source province, picks an adjacent victim, adds support from the provinces around the victim until the preset's highest
/// superiority is reached, then rolls whether to attack.
/// </summary>
public abstract class BaseAttackAiTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AttackTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    /// <summary>More than any other rating: a lost home province is always won back first.</summary>
    private const int HomeProvinceRating = 1000000;

    private readonly Dictionary<string, SuperiorityChances> _attackChances = [];

    /// <summary>The most units that an attack may gather with its supports.</summary>
    protected virtual int attackParticipantsLimit => int.MaxValue;

    public override void AddConfig(string presetName, string parameters) =>
        _attackChances.TryAdd(presetName, SuperiorityChances.Parse(parameters));

    /// <summary>Whether this task attacks such a province.</summary>
    protected abstract bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId);

    /// <summary>The highest is tried first.</summary>
    protected virtual int GetVictimRating(int victimId) => random.Between(1, 100);

    protected virtual float GetVictimStrength(int victimId) => battle.GetProvinceTroops(victimId).GetFightingStrength();

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        !battle.IsWaterProvince(province)
        && player.army.GetTroopsAt(province)?.HasIdleUnitsIn(TroopsBranch.Land) == true
        && HasVictims(province, player.country.id);

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        SelectEnemyTargets(player.country.id);
        foreach (var target in state.targets)
            if (TryAttack(target.provinceId, player))
                break;
        return true;
    }

    private bool HasVictims(int provinceId, int playerCountryId)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
            if (IsVictim(neighbour, provinceId, playerCountryId))
                return true;
        return false;
    }

    private bool IsVictim(IProvinceNeighbour neighbour, int sourceProvinceId, int playerCountryId) =>
        battle.IsEnemyProvince(neighbour.provinceId, playerCountryId)
        && commandsExecutor.MayOccupy(neighbour.provinceId)
        && neighbour.CanMoveTroopsFrom(sourceProvinceId, playerCountryId, TroopsBranch.Land)
        && NeighbourSatisfiedAttackConditions(neighbour.provinceId, sourceProvinceId);

    private void SelectEnemyTargets(int playerCountryId)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(state.selectedProvince))
        {
            if (!IsVictim(neighbour, state.selectedProvince, playerCountryId))
                continue;
            var isHome = battle.IsHome(neighbour.provinceId, playerCountryId);
            var rating = GetVictimRating(neighbour.provinceId) + (isHome ? HomeProvinceRating : 0);
            state.targets.Add(new AiBattleCommandsTarget(neighbour.provinceId, rating));
        }
        Ranking.SortBestFirst(state.targets);
    }

    private bool TryAttack(int victimId, IPlayer player)
    {
        var chances = _attackChances[player.behaviorPreset];
        var victimStrength = GetVictimStrength(victimId);
        var wantedStrength = victimStrength * chances.top / 100;
        var attackers = GetGroup(state.selectedProvince, victimId, wantedStrength, player);
        if (attackers.units.Count == 0
            || !ShouldPerformAction(FillSupport(victimId, attackers, wantedStrength, player) / victimStrength * 100, chances))
            return false;
        state.sourceProvinces.RemoveAll(province => state.support.Exists(support => support.provinceId == province));
        AttackTogether(victimId, attackers, state.support);
        return true;
    }

    /// <summary>The strongest, and no more than it takes: who isn't needed keeps the province.</summary>
    private SupportProvince GetGroup(int provinceId, int victimId, float wantedStrength, IPlayer player)
    {
        var units = player.army.GetTroopsAt(provinceId)
            .GetUnitsBeyondGuard(battle.GetGuard(provinceId, player, commandsExecutor, victimId));
        Ranking.SortBestFirst(units, unit => unit.strength, unit => unit.id);
        var (count, strength) = (0, 0f);
        while (count < units.Count && (count == 0 || strength < wantedStrength))
            strength += units[count++].strength;
        return new SupportProvince(provinceId, units[..count], strength);
    }

    /// <summary>Asks the provinces that have not attacked yet.</summary>
    /// <returns>The strength of all together.</returns>
    private float FillSupport(int victimId, SupportProvince attackers, float wantedStrength, IPlayer player)
    {
        state.support.Clear();
        var (unitsTotal, strength) = (attackers.units.Count, attackers.strength);
        for (var i = state.sourceProvinces.Count - 1; i > 0 && strength < wantedStrength; i--)
        {
            if (!battle.CanCross(state.sourceProvinces[i], victimId, TroopsBranch.Land))
                continue;
            var support = GetGroup(state.sourceProvinces[i], victimId, wantedStrength - strength, player);
            if (support.units.Count == 0 || unitsTotal + support.units.Count > attackParticipantsLimit)
                continue;
            state.support.Add(support);
            unitsTotal += support.units.Count;
            strength += support.strength;
        }
        return strength;
    }
}
