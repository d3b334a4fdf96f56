namespace MapRoom.Missions;

public sealed class OrTaskGroupInfo(ITaskParameters node, ITaskParser parser) : TaskGroupInfo(node, parser, OrTasksGroup.TASKS_SEPARATOR)
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateOrGroupTask(this);
}
