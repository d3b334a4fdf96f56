using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Shells the enemy coast whose troops have about as much health left as the flotilla's guns can take.</summary>
public sealed class BlowAiNavyAction(
    ITargetProvincesSelector provincesSelector, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : BaseAiNavyAction(provincesSelector, commandsExecutor, random)
{
    private const float MIN_LOST_OS_FRACTION_FOR_ATTACK = 0.1f;

    protected override bool actionRequireTroopsRelocation => false;

    protected override bool DoCustomTaskLogic(Flotilla flotilla, IPlayer player, IAiMemory memory)
    {
        var tacticAttackSum = 0;
        foreach (var ship in flotilla.idleUnits)
            tacticAttackSum += ship.GetTacticAttack(combatInfo: null);
        var coasts = GetNeighbours(flotilla.provinceId, new EnemyTroopsFilter(player.country.id, atSea: false));
        if (tacticAttackSum <= 0 || coasts.Count == 0)
            return false;
        var best = BestTargets.Among(coasts, coast => -Estimate(coast, tacticAttackSum).miss);
        if (Estimate(best.targets[0], tacticAttackSum).lostOsFraction < MIN_LOST_OS_FRACTION_FOR_ATTACK)
            return false;
        Order(BattleCommandType.Blow, flotilla, best.targets);
        return true;
    }

    private static Shelling Estimate(AiCommandPossibleTarget coast, int tacticAttackSum)
    {
        var sums = coast.GetUnitsParamsSum(
            [TroopsBranch.Land, TroopsBranch.Air], [unit => unit.damageTillDeath, unit => unit.GetAirDefence(combatInfo: null)]);
        return new Shelling(health: sums[0], damage: tacticAttackSum - sums[1]);
    }

    private readonly record struct Shelling(float health, float damage)
    {
        public float miss => Math.Abs(health - damage);

        public float lostOsFraction => health > 0 ? Math.Min(damage / health, 1) : 0;
    }
}
