namespace MapRoom.Commands;

/// <summary>One fight from gathering the sides to counting the dead. How they fight is up to each kind.</summary>
public abstract class BaseCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : BaseObject, IBetweenTroopsCombat
{
    /// <summary>The spread of a defence that always stands at its best.</summary>
    private const float MaxDefenceSpread = 0.3f;

    protected IBattle battle { get; } = battle;

    protected IRandom random { get; } = random;

    protected ICombatDamageInfluence combatDamageInfluence { get; } = combatDamageInfluence;

    protected BattleCombatExecutionState executionState { get; private set; } = null!;

    /// <summary>Which of the destination's troops defend it.</summary>
    protected abstract IReadOnlyList<TroopsBranch> defendersBranches { get; }

    [Inject]
    public void SetExecutionState(BattleCombatExecutionState state) => executionState = state;

    public abstract bool SuitsFor(BattleCommandType commandType, TroopsBranch troopsBranch);

    public virtual IBetweenTroopsCombatResult? Run(IReadOnlyList<IBattleCommand> commands)
    {
        executionState.Clear();
        executionState.SetCombatSettings(commands);
        if (GetSides(commands) is not { } sides)
            return null;
        var report = new CombatReport(commands, sides);
        var outcome = CalculateCombat(sides);
        var landingTroops = outcome.aggressorWin ? [] : GetLandingTroops(commands);
        var landingTroopsRetreat = landingTroops.Count > 0 ? RetreatLandingTroops(landingTroops, sides.info) : null;
        var result = report.CreateResult(outcome, landingTroopsRetreat);
        GiveUpEmptySeas(commands);
        return result;
    }

    /// <summary>The damage before the side's modifier, which is passed only for the log. Each call makes one random draw.</summary>
    public int GetDamage(int attack, int defense, int attackModSign, int defenceModSign, float damageMod, bool maxForDefense)
    {
        var spread = random.Between(0, 4) / 10f;
        var attackFactor = 1f - (spread * attackModSign);
        var defenceFactor = 1f + ((maxForDefense ? MaxDefenceSpread : spread) * defenceModSign);
        var damage = (int)((attackFactor * attack) - (defenceFactor * defense) + 0.5f);
        executionState.SetCalculatedDamage(attackFactor, defenceFactor, damageMod, damage, ApplyModifier(damage, damageMod));
        return damage;
    }

    protected abstract CombatOutcome CalculateCombat(CombatSides sides);

    /// <summary>What becomes of troops that came from the sea, or rose, and lost.</summary>
    protected virtual IReadOnlyList<TroopsRelocationResult>? RetreatLandingTroops(
        IReadOnlyList<IPlayerArmyTroopsUnit> troops, IBattleCombatInfo combatInfo) => null;

    /// <summary>Whether units with such a command fight in the first line; the others support them.</summary>
    protected abstract bool CommandContainsAttackGroupUnits(BattleCommandType commandType);

    protected int GetFinalDamage(
        int attack, int defense, int attackModSign, int defenceModSign, float damageMod, bool maxForDefense = false) =>
        ApplyModifier(GetDamage(attack, defense, attackModSign, defenceModSign, damageMod, maxForDefense), damageMod);

    protected static int[] SumBattleParameters(
        IReadOnlyList<IPlayerArmyTroopsUnit> troops, params ReadOnlySpan<Func<IPlayerArmyTroopsUnit, int>> getParam)
    {
        var sums = new int[getParam.Length];
        foreach (var unit in troops)
        {
            for (var i = 0; i < sums.Length; i++)
                sums[i] += getParam[i](unit);
        }
        return sums;
    }

    /// <summary>One point for every living unit, round after round, the supports after the first line.</summary>
    protected static void ApplyDamageEvenly(
        IReadOnlyList<IPlayerArmyTroopsUnit> main, IReadOnlyList<IPlayerArmyTroopsUnit>? support, int damage)
    {
        int given;
        do
        {
            given = ApplyDamageForEach(main, damage);
            if (support != null)
                given += ApplyDamageForEach(support, damage - given);
            damage -= given;
        }
        while (given > 0);
    }

    protected static void AddDefenders(List<IPlayerArmyTroopsUnit> defenders, IPlayerArmyTroops troops, TroopsBranch branch)
    {
        for (var i = 0; i < troops.GetUnitsTotal(branch); i++)
            defenders.Add(troops.GetUnitAt(i, branch));
    }

    private static int ApplyDamageForEach(IReadOnlyList<IPlayerArmyTroopsUnit> troops, int damage)
    {
        var given = 0;
        for (var i = 0; i < troops.Count && given < damage; i++)
        {
            if (!troops[i].alive)
                continue;
            troops[i].ApplyDamage(1);
            given++;
        }
        return given;
    }

    private static int ApplyModifier(int damage, float modifier) =>
        damage > 0 ? (int)((damage * (1f + modifier)) + 0.5f) : damage;

    /// <summary>Null where the owner has never had troops, or where an earlier fight has brought the province into one hand.</summary>
    private CombatSides? GetSides(IReadOnlyList<IBattleCommand> commands)
    {
        if (GetDefendersUnits(commands[0].destinationProvinceId) is not { } defenders)
            return null;
        var combatInfo = CreateCombatInfo(commands, defenders);
        if (combatInfo.aggressorId == combatInfo.victimId)
            return null;
        var (attack, support) = GroupAggressorsUnits(commands);
        return new CombatSides(
            combatInfo,
            attack,
            support,
            defenders,
            combatDamageInfluence.GetAggressorsModifier(commands),
            combatDamageInfluence.GetVictimModifier(commands));
    }

    private (List<IPlayerArmyTroopsUnit> attack,
        List<IPlayerArmyTroopsUnit> support) GroupAggressorsUnits(IReadOnlyList<IBattleCommand> commands)
    {
        var attack = new List<IPlayerArmyTroopsUnit>();
        var support = new List<IPlayerArmyTroopsUnit>();
        foreach (var command in commands)
            (CommandContainsAttackGroupUnits(command.type) ? attack : support).AddRange(command.participants);
        return (attack, support);
    }

    private List<IPlayerArmyTroopsUnit>? GetDefendersUnits(int defendersProvinceId)
    {
        if (battle.GetProvinceTroops(defendersProvinceId) is not { } troops)
            return null;
        var defenders = new List<IPlayerArmyTroopsUnit>();
        foreach (var branch in defendersBranches)
            AddDefenders(defenders, troops, branch);
        return defenders;
    }

    private BattleCombatInfo CreateCombatInfo(IReadOnlyList<IBattleCommand> commands, List<IPlayerArmyTroopsUnit> defenders) => new()
    {
        aggressorId = battle.GetProvinceOwnerId(commands[0].sourceProvinceId),
        victimId = battle.GetProvinceOwnerId(commands[0].destinationProvinceId),
        attackUnitsIds = [.. commands
            .Where(command => command.type is BattleCommandType.Attack or BattleCommandType.Blow)
            .SelectMany(command => command.participants, (_, unit) => unit.id)],
        isVictimAlone = defenders.Count == 1,
        destinationProvinceId = commands[0].destinationProvinceId,
        aggressorsProvincesIds = [.. commands.Select(command => command.sourceProvinceId)],
    };

    private static List<IPlayerArmyTroopsUnit> GetLandingTroops(IReadOnlyList<IBattleCommand> commands) =>
        [.. commands.Where(command => command.sourceProvinceId < 0).SelectMany(command => command.participants)];

    /// <summary>A sea belongs to whoever has ships there.</summary>
    private void GiveUpEmptySeas(IReadOnlyList<IBattleCommand> commands)
    {
        GiveUpEmptySea(commands[0].destinationProvinceId);
        foreach (var command in commands)
        {
            if (command.sourceProvinceId >= 0)
                GiveUpEmptySea(command.sourceProvinceId);
        }
    }

    private void GiveUpEmptySea(int provinceId)
    {
        if (battle.IsWaterProvince(provinceId) && !battle.IsNeutralWaterProvince(provinceId)
            && battle.GetProvinceTroops(provinceId) is { empty: true })
            battle.SetWaterProvinceNeutral(provinceId);
    }
}
