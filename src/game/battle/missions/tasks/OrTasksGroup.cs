namespace MapRoom.Missions;

/// <summary>Reached when any of its goals is; shows the counter of the first.</summary>
public sealed class OrTasksGroup(ITasksFactory factory, ITaskInfo<IReadOnlyList<ITaskInfo>> info)
    : TasksGroup(factory, info, TASKS_SEPARATOR)
{
    public const string TASKS_SEPARATOR = "<or>";

    public override bool isLost => tasksInGroup.TrueForAll(task => task.isLost);

    public override int turnsNeeded => tasksInGroup.Min(task => task.turnsNeeded);

    public HoldOutTask? deadline => tasksInGroup.OfType<HoldOutTask>().FirstOrDefault();

    public ITask? FindPerformed() => tasksInGroup.Find(task => task.IsConditionPerformed());

    public override bool IsConditionPerformed() => FindPerformed() != null;

    public override bool CheckForFeasibility() => tasksInGroup.Exists(task => task.CheckForFeasibility());

    public override bool UpdateCounter() => activeTask.UpdateCounter();
}
