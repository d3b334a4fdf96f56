namespace MapRoom.Missions;

public sealed class IncreaseIncomeTaskInfo(ITaskParameters node)
    : LeafTaskInfo<IncreaseIncomeTaskParameters>(node, (text, it) => text
        .FillColored("[income]", it.income))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateIncreaseIncomeTask(this);
}
