namespace MapRoom.Commands;

/// <summary>An attack with its supports: both sides take damage, then the stronger one keeps or takes the province.</summary>
public abstract class AttackCombat(IBattle battle, IRandom random, ICombatDamageInfluence combatDamageInfluence)
    : BaseCombat(battle, random, combatDamageInfluence)
{
    protected abstract TroopsBranch supportedTroopsBranch { get; }

    /// <summary>Who flees after a defeat; the others are lost.</summary>
    protected abstract TroopsUnitType[] retreatTypes { get; }

    public override bool SuitsFor(BattleCommandType commandType, TroopsBranch troopsBranch) =>
        commandType is BattleCommandType.Attack or BattleCommandType.Support && troopsBranch == supportedTroopsBranch;

    protected override bool CommandContainsAttackGroupUnits(BattleCommandType commandType) => commandType == BattleCommandType.Attack;

    protected override CombatOutcome CalculateCombat(CombatSides sides)
    {
        DoCombat(sides);
        executionState.SetUnitsHealthAfterCombat(sides);
        var aggressorForce = SumStrength(sides.attack) + SumStrength(sides.support);
        var defendersForce = SumStrength(sides.defenders.Where(unit => !unit.IsArtillery()));
        var aggressorWin = aggressorForce > defendersForce;
        executionState.SetAttackResults(aggressorForce, defendersForce, aggressorWin);
        if (!aggressorWin)
            return default;
        var provinceId = sides.info.destinationProvinceId;
        var retreats = Retreat(sides.defenders, provinceId, sides.info.victimId, sides.info.aggressorsProvincesIds);
        DestroyTroopsWhichCannotRetreat(sides.defenders, provinceId);
        return new CombatOutcome(aggressorWin: true, retreats, patrol: null);
    }

    protected abstract void DoCombat(CombatSides sides);

    protected virtual void DestroyTroopsWhichCannotRetreat(List<IPlayerArmyTroopsUnit> defenders, int defendersProvinceId)
    {
    }

    protected abstract bool CanRetreatToForeignProvince(
        IProvinceNeighbour foreignProvince, int fromProvinceId, int fromProvinceOwnerCountryId);

    protected override IReadOnlyList<TroopsRelocationResult>? RetreatLandingTroops(
        IReadOnlyList<IPlayerArmyTroopsUnit> troops, IBattleCombatInfo combatInfo)
    {
        executionState.SetLandingTroopsHasRetreated();
        var retreats = Retreat(troops, combatInfo.destinationProvinceId, combatInfo.aggressorId, []);
        foreach (var unit in troops)
        {
            if (unit.alive && !retreatTypes.Contains(unit.type))
                unit.Kill(); // it stands in no province to which it could go back
        }
        return retreats;
    }

    /// <summary>First to own provinces nearby, then to whatever foreign one is open; who finds no place dies.</summary>
    private List<TroopsRelocationResult> Retreat(
        IReadOnlyList<IPlayerArmyTroopsUnit> troops, int sourceProvinceId, int troopsCountryId, IReadOnlyList<int> aggressorProvinces)
    {
        var fleeing = troops.Where(unit => unit.alive && retreatTypes.Contains(unit.type)).OrderBy(unit => unit.os).ToList();
        if (fleeing.Count == 0)
            return [];
        var retreat = new TroopsRetreat(battle, executionState, sourceProvinceId, battle.GetPlayer(troopsCountryId)!, fleeing);
        retreat.TryRetreatToNativeProvinces();
        retreat.TryRetreatToForeignProvince(neighbour => !aggressorProvinces.Contains(neighbour.provinceId)
            && CanRetreatToForeignProvince(neighbour, sourceProvinceId, troopsCountryId));
        retreat.DestroyRemainingTroops();
        return retreat.relocations;
    }

    private static float SumStrength(IEnumerable<IPlayerArmyTroopsUnit> troops)
    {
        var strength = 0f; // LINQ would sum in double precision and decide even fights differently
        foreach (var unit in troops)
        {
            if (unit.alive)
                strength += unit.strength;
        }
        return strength;
    }
}
