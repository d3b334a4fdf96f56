namespace MapRoom.Missions;

public sealed class IncreaseIncomeTaskInfo(ITaskParameters node, IInterpreter interpreter)
    : LeafTaskInfo<IncreaseIncomeTaskParameters>(node, (text, it) => text
        .FillColored("[income]", it.income.ToText(interpreter)))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateIncreaseIncomeTask(this);
}
