namespace MapRoom.Missions;

public sealed class TaskRawParameters : BaseObject, ITaskParameters
{
    private const string CounterSuffix = "_WITH_COUNTER";
    private readonly TaskParameters _node;
    private readonly IReadOnlyList<ITaskParameters> _children;

    public TaskRawParameters(TaskParameters node, IReadOnlyList<ITaskParameters> children, IInterpreter interpreter)
    {
        _node = node;
        _children = children;
        var isGroup = node.taskType is TaskType.AndTaskGroup or TaskType.OrTaskGroup;
        descWithoutCounter = interpreter.Translate(node.descriptionId);
        descWithCounter = isGroup ? descWithoutCounter : interpreter.Translate(node.descriptionId + CounterSuffix);
    }

    public TaskType type => _node.taskType;
    public string parameters => _node.parameters;
    public string descWithoutCounter { get; }
    public string descWithCounter { get; }
    public int subtasksCount => _children.Count;
    public IEnumerable<ITaskParameters> subtasksParameters => _children;
}
