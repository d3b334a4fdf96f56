namespace MapRoom.Missions;

/// <summary>Reached when all its goals are; shows the counter of the first open one.</summary>
public sealed class AndTasksGroup(ITasksFactory factory, ITaskInfo<IReadOnlyList<ITaskInfo>> info)
    : TasksGroup(factory, info, TASKS_SEPARATOR)
{
    public const string TASKS_SEPARATOR = "<br>";

    public override bool isLost => tasksInGroup.Exists(task => task.isLost);

    public override int turnsNeeded => tasksInGroup.Max(task => task.turnsNeeded);

    public override bool IsConditionPerformed()
    {
        foreach (var task in tasksInGroup)
            Recheck(task);
        return completedTasks.Count == tasksInGroup.Count;
    }

    public override bool CheckForFeasibility() =>
        tasksInGroup.TrueForAll(task => task.IsConditionPerformed() || task.CheckForFeasibility());

    public override bool UpdateCounter()
    {
        if (tasksInGroup.Find(task => !task.IsConditionPerformed()) is not { } open)
            return true;
        var before = (counter, counterType);
        activeTask = open;
        open.UpdateCounter();
        return (counter, counterType) != before;
    }

    /// <summary>A goal can be undone, as when a captured province is lost again.</summary>
    private void Recheck(ITask task)
    {
        var isPerformed = task.IsConditionPerformed();
        var isKnown = completedTasks.Contains(task);
        if (isPerformed == isKnown)
            return;
        if (!isPerformed)
        {
            completedTasks.Remove(task);
            return;
        }
        completedTasks.Add(task);
        if (completedTasks.Count < tasksInGroup.Count)
            SubtaskCompleted();
    }
}
