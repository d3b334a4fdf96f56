using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>Base of tasks and fleet actions: helpers for issuing commands and making random decisions.</summary>
public abstract class AiBehavior(IAiBattleCommandsExecutor commandsExecutor, IRandom random) : BaseObject
{
    public IAiBattleCommandsExecutor commandsExecutor { get; } = commandsExecutor;

    public IRandom random { get; } = random;

    protected int GetRandomTargetFrom(IReadOnlyList<AiCommandPossibleTarget> targets) => random.PickOne(targets).provinceId;

    /// <summary>0 / 0 is NaN, which is neither below the ranges nor inside one, so the action is performed.</summary>
    protected bool ShouldPerformAction(float superiority, SuperiorityChances chances) =>
        !(superiority < chances.bottom) && random.Between(0, 100) < chances.GetProbability(superiority);

    /// <summary>
    /// The attackers line up before the first weaker support. The first groups move in as long as they fit, the others support
    /// from where they stand.
    /// </summary>
    protected void AttackTogether(int victimId, SupportProvince attackers, List<SupportProvince> supports)
    {
        var weaker = supports.FindIndex(support => support.strength < attackers.strength);
        supports.Insert(weaker < 0 ? supports.Count : weaker, attackers);
        var freeSlots = PlayerArmy.MAX_UNITS_IN_DIVISION;
        foreach (var group in supports)
        {
            var type = group.units.Count <= freeSlots ? BattleCommandType.Attack : BattleCommandType.Support;
            if (type == BattleCommandType.Attack)
                freeSlots -= group.units.Count;
            commandsExecutor.AddCommand(type, group.provinceId, victimId, group.units);
        }
        commandsExecutor.ApplyPendingCommands();
    }
}
