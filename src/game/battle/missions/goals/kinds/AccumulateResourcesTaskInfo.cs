namespace MapRoom.Missions;

public sealed class AccumulateResourcesTaskInfo(ITaskParameters node, IInterpreter interpreter)
    : LeafTaskInfo<AccumulateResourcesTaskParameters>(node, (text, it) => text
        .FillColored("[amount]", it.amount.ToText(interpreter)))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateAccumulateResourcesTask(this);
}
