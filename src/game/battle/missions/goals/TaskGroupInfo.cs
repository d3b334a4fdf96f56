namespace MapRoom.Missions;

/// <summary>Several goals joined by the mark that its class gives.</summary>
public abstract class TaskGroupInfo : BaseObject, ITaskInfo<IReadOnlyList<ITaskInfo>>
{
    protected TaskGroupInfo(ITaskParameters node, ITaskParser parser, string separator)
    {
        type = node.type;
        parameters = [.. node.subtasksParameters.Select(parser.ParseTask)];
        if (parameters.Count == 0)
            throw new InvalidDataException($"A goal group is empty: {node.descWithoutCounter}");
        description = string.Join(separator, parameters.Select(child => child.description));
        fullGoalDescription = node.descWithCounter;
    }

    public TaskType type { get; }
    public IReadOnlyList<ITaskInfo> parameters { get; }
    public string description { get; }
    public string fullGoalDescription { get; }

    public abstract ITask CreateBattleTask(ITasksFactory tasksFactory);
}
