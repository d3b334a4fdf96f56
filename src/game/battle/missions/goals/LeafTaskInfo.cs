namespace MapRoom.Missions;

/// <summary>A single goal: its parameters are read from the node's JSON and put into both texts.</summary>
public abstract class LeafTaskInfo<T> : TaskInfo, ITaskInfo<T> where T : class
{
    protected LeafTaskInfo(ITaskParameters node, Func<string, T, string> fillParametersInLocalizedDesc)
    {
        type = node.type;
        parameters = TaskJson.Read<T>(node.parameters);
        description = fillParametersInLocalizedDesc(node.descWithoutCounter, parameters);
        fullGoalDescription = fillParametersInLocalizedDesc(node.descWithCounter, parameters);
    }

    public TaskType type { get; }
    public T parameters { get; }
    public string description { get; }
    public string fullGoalDescription { get; }

    public abstract ITask CreateBattleTask(ITasksFactory tasksFactory);
}
