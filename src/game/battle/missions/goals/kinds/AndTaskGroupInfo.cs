namespace MapRoom.Missions;

public sealed class AndTaskGroupInfo(ITaskParameters node, ITaskParser parser) : TaskGroupInfo(node, parser, AndTasksGroup.TASKS_SEPARATOR)
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateAndGroupTask(this);
}
