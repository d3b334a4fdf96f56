namespace MapRoom.Missions;

public sealed class BattleTaskCreator(ITaskParser taskParser, ITasksFactory tasksFactory) : BaseObject, ITaskCreator
{
    public ITask CreateTask(FullTaskParameters task) => taskParser.ParseTask(task).CreateBattleTask(tasksFactory);
}
