namespace MapRoom.Ai;

public sealed class AttackTaskExecutionState : AiTaskExecutionState
{
    public List<SupportProvince> support { get; } = [];

    public override void Clear()
    {
        base.Clear();
        support.Clear();
    }
}
