namespace MapRoom.Missions;

public sealed class AccumulateResourcesTaskInfo(ITaskParameters node)
    : LeafTaskInfo<AccumulateResourcesTaskParameters>(node, (text, it) => text
        .FillColored("[amount]", it.amount))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateAccumulateResourcesTask(this);
}
