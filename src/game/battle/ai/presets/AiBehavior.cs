namespace MapRoom.Ai;

/// <summary>What tasks and the actions of fleets have in common: giving orders and leaving things to chance.</summary>
public abstract class AiBehavior(IAiBattleCommandsExecutor commandsExecutor, IRandom random) : BaseObject
{
    public IAiBattleCommandsExecutor commandsExecutor { get; } = commandsExecutor;

    public IRandom random { get; } = random;

    protected int GetRandomTargetFrom(IReadOnlyList<AiCommandPossibleTarget> targets) =>
        targets[targets.Count == 1 ? 0 : random.Between(0, targets.Count)].provinceId;

    /// <summary>No superiority at all (0 to 0) is not a number, and no reason to act.</summary>
    protected bool ShouldPerformAction(float superiority, SuperiorityChances chances) =>
        superiority >= chances.bottom && random.Between(0, 100) < chances.GetProbability(superiority);

    protected void Shuffle<T>(List<T> items)
    {
        if (items.Count < 2)
            return;
        if (items.Count == 2)
        {
            if (random.boolean)
                items.Reverse();
            return;
        }
        for (var i = 0; i < items.Count; i++)
        {
            var other = random.Between(0, items.Count);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }
}
