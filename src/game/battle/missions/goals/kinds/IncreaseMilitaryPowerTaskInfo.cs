namespace MapRoom.Missions;

public sealed class IncreaseMilitaryPowerTaskInfo(ITaskParameters node)
    : LeafTaskInfo<IncreaseMilitaryPowerTaskParameters>(node, (text, it) => text
        .FillColored("[amount]", it.amount))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateIncreaseMilitaryPowerTask(this);
}
