namespace MapRoom.Ai;

public sealed class AttackTaskExecutionState : AiTaskExecutionState
{
    public List<AiBattleCommandsTarget> targets { get; } = [];

    public List<SupportProvince> support { get; } = [];

    public override void Clear()
    {
        base.Clear();
        targets.Clear();
        support.Clear();
    }
}
