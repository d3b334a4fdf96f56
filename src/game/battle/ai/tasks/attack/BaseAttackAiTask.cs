using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>
/// For each source province, tries the victims next to it: adds support from the provinces around the victim until the preset's highest
/// superiority is reached, then rolls whether to attack.
/// </summary>
public abstract class BaseAttackAiTask(IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiTask<AttackTaskExecutionState>(battle, commandsExecutor, random, executeWhenHasEnemies: true)
{
    /// <summary>More than any other rating: a lost home province is always won back first, and what the user needs to win.</summary>
    private const int HomeProvinceRating = 1000000;

    /// <summary>More than most others, so that armies head for the cities and not into the wilderness.</summary>
    private const int KeyProvinceRating = 75;

    /// <summary>Gathered even where the preset asks for less.</summary>
    private const float AmpleSuperiority = 130;

    /// <summary>Taken together where there are so many: a lone unit would be thrown out by the next patrol.</summary>
    private const int LeastAttackers = 2;

    private readonly Dictionary<string, AttackChances> _attackChances = [];

    /// <summary>The most units that an attack may gather with its supports.</summary>
    protected virtual int attackParticipantsLimit => int.MaxValue;

    public override void AddConfig(string presetName, string parameters) =>
        _attackChances.TryAdd(presetName, AttackChances.Parse(parameters));

    /// <summary>Whether this task attacks such a province.</summary>
    protected abstract bool NeighbourSatisfiedAttackConditions(int neighbourProvinceId, int sourceProvinceId);

    /// <summary>The highest is tried first.</summary>
    protected virtual int GetVictimRating(int victimId) => random.Between(1, 100);

    /// <summary>What tells the superiority of attackers in percent, over those whom they will meet. It is asked for each unit.</summary>
    protected virtual Func<Force, float> GetComparison(int victimId, IPlayer player)
    {
        var defenders = Force.Of(battle.GetProvinceTroops(victimId));
        return attackers => attackers.GetSuperiorityOver(defenders);
    }

    protected virtual bool ShouldAttack(int victimId, float superiority, SuperiorityChances chances, IPlayer player) =>
        ShouldPerformAction(superiority, chances);

    protected override bool ProvinceSatisfiedTaskConditions(int province, IPlayer player, IAiMemory memory) =>
        !battle.IsWaterProvince(province)
        && HasIdleUnitsForAttack(player.army.GetTroopsAt(province))
        && HasVictims(province, player.country.id);

    protected override bool ProcessSelectedProvince(IPlayer player, IAiMemory memory)
    {
        if (!HasIdleUnitsForAttack(player.army.GetTroopsAt(state.selectedProvince)))
            return true;
        SelectEnemyTargets(player);
        foreach (var target in state.targets)
            TryAttack(target.provinceId, player);
        return true;
    }

    private static bool HasIdleUnitsForAttack(IPlayerArmyTroops? troops)
    {
        for (var i = 0; i < troops.GetLandUnitsTotal(); i++)
            if (IsReadyForAttack(troops!.GetUnitAt(i, TroopsBranch.Land)))
                return true;
        return false;
    }

    private static bool IsReadyForAttack(IPlayerArmyTroopsUnit unit) => unit.state == TroopsUnitState.Idle && !unit.IsArtillery();

    /// <summary>
    /// Adds units to the force until it is enough. Who isn't needed stays, may attack the next victim, and keeps the province.
    /// </summary>
    private SupportProvince GatherFrom(int provinceId, int victimId, Predicate<Force> isEnough, ref Force force, IPlayer player)
    {
        var units = player.army.GetTroopsAt(provinceId)
            .GetUnitsBeyondGuard(battle.GetGuard(provinceId, player, commandsExecutor, victimId));
        Ranking.SortBestFirst(units, unit => unit.strength, unit => unit.id);
        var count = 0;
        for (; count < units.Count && (count < LeastAttackers || !isEnough(force)); count++)
            force += Force.Of(units[count]);
        units.RemoveRange(count, units.Count - count);
        return new SupportProvince(provinceId, units, units.GetStrength());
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

    private void SelectEnemyTargets(IPlayer player)
    {
        foreach (var neighbour in battle.GetProvinceNeighbours(state.selectedProvince))
        {
            if (!IsVictim(neighbour, state.selectedProvince, player.country.id))
                continue;
            var rating = GetVictimRating(neighbour.provinceId) + GetImportance(neighbour.provinceId, player);
            state.targets.Add(new AiBattleCommandsTarget(neighbour.provinceId, rating));
        }
        Ranking.SortBestFirst(state.targets);
    }

    private int GetImportance(int victimId, IPlayer player) =>
        (battle.IsHome(victimId, player.country.id) || commandsExecutor.IsWantedByUser(victimId) ? HomeProvinceRating : 0)
        + (battle.IsImportant(victimId) ? KeyProvinceRating : 0);

    private void TryAttack(int victimId, IPlayer player)
    {
        if (!battle.IsEnemyProvince(victimId, player.country.id)) // the attack before this one may have made its owner surrender
            return;
        var (chances, shareToStay) = _attackChances[player.behaviorPreset];
        var getSuperiority = GetComparison(victimId, player);
        var wantedSuperiority = Math.Max(chances.top, AmpleSuperiority);
        var strengthToStay = GetStrengthToStay(victimId, shareToStay, player);
        var force = default(Force);
        var attackers = GatherFrom(state.selectedProvince, victimId, IsEnough, ref force, player);
        if (attackers.units.Count == 0)
            return;
        force = FillSupport(victimId, attackers.units.Count, force, IsEnough, player);
        if (force.strength < strengthToStay || !ShouldAttack(victimId, getSuperiority(force), chances, player))
            return;
        AttackTogether(victimId, attackers, state.support);

        bool IsEnough(Force gathered) => gathered.strength >= strengthToStay && getSuperiority(gathered) >= wantedSuperiority;
    }

    /// <summary>
    /// What is a match for the enemies around, who would otherwise beat one weak conqueror after the other. What decides the war is
    /// worth such a loss.
    /// </summary>
    private float GetStrengthToStay(int victimId, float share, IPlayer player) =>
        battle.IsImportant(victimId) || commandsExecutor.IsWantedByUser(victimId)
            ? 0
            : share * battle.GetEnemyNeighboursStrength(victimId, player.country.id);

    /// <summary>
    /// Everybody around the victim is asked, also who has found no victim of his own: those who attacked one after the other would
    /// be beaten one after the other.
    /// </summary>
    /// <returns>The attackers' force with all its supports.</returns>
    private Force FillSupport(int victimId, int unitsTotal, Force force, Predicate<Force> isEnough, IPlayer player)
    {
        state.support.Clear();
        foreach (var neighbour in battle.GetProvinceNeighbours(victimId))
        {
            if (isEnough(force) || unitsTotal >= attackParticipantsLimit)
                break;
            if (!CanSupport(neighbour.provinceId, victimId, player))
                continue;
            var forceWithSupport = force;
            var support = GatherFrom(neighbour.provinceId, victimId, isEnough, ref forceWithSupport, player);
            if (support.units.Count == 0 || unitsTotal + support.units.Count > attackParticipantsLimit)
                continue;
            state.support.Add(support);
            unitsTotal += support.units.Count;
            force = forceWithSupport;
        }
        return force;
    }

    private bool CanSupport(int provinceId, int victimId, IPlayer player) => provinceId != state.selectedProvince
        && player.IsOwnerOf(provinceId) && battle.CanCross(provinceId, victimId, TroopsBranch.Land);
}
