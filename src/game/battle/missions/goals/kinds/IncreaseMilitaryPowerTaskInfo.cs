namespace MapRoom.Missions;

public sealed class IncreaseMilitaryPowerTaskInfo(ITaskParameters node, IInterpreter interpreter)
    : LeafTaskInfo<IncreaseMilitaryPowerTaskParameters>(node, (text, it) => text
        .FillColored("[amount]", it.amount.ToText(interpreter)))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateIncreaseMilitaryPowerTask(this);
}
