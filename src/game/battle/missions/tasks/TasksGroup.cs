using System.Text;

namespace MapRoom.Missions;

public abstract class TasksGroup : BaseObject, ITask
{
    private readonly StringBuilder _fullDescriptionBuilder = new(2048);
    private readonly string _subtasksSeparator;

    protected TasksGroup(ITasksFactory factory, ITaskInfo<IReadOnlyList<ITaskInfo>> info, string subtasksSeparator)
    {
        _subtasksSeparator = subtasksSeparator;
        foreach (var child in info.parameters)
        {
            var task = child.CreateBattleTask(factory);
            task.OnTaskStateUpdated += () => OnTaskStateUpdated?.Invoke();
            tasksInGroup.Add(task);
        }
        activeTask = tasksInGroup[0];
        shortDescription = info.description;
    }

    public event TaskStateUpdated? OnTaskStateUpdated;
    public event TaskCompletedDelegate? OnSubtaskCompleted;

    public int counter => activeTask.counter;
    public string counterType => activeTask.counterType;
    public string shortDescription { get; }

    public abstract bool isLost { get; }

    public abstract int turnsNeeded { get; }

    protected List<ITask> tasksInGroup { get; } = [];
    protected List<ITask> completedTasks { get; } = [];

    /// <summary>The goal whose counter the group shows.</summary>
    protected ITask activeTask { get; set; }

    public abstract bool IsConditionPerformed();

    public abstract bool CheckForFeasibility();

    public abstract bool UpdateCounter();

    public string GetFullDescription(bool isPerformed)
    {
        _fullDescriptionBuilder.Clear();
        foreach (var task in tasksInGroup)
        {
            if (_fullDescriptionBuilder.Length > 0)
                _fullDescriptionBuilder.Append(_subtasksSeparator);
            _fullDescriptionBuilder.Append(task.GetFullDescription(isPerformed));
        }
        return _fullDescriptionBuilder.ToString();
    }

    public void SaveInternalStateTo(BinaryWriter writer)
    {
        writer.Write(tasksInGroup.Count);
        foreach (var task in tasksInGroup)
        {
            task.SaveInternalStateTo(writer);
            writer.Write(completedTasks.Contains(task));
        }
        writer.Write(tasksInGroup.IndexOf(activeTask));
    }

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
        if (reader.ReadInt32() != tasksInGroup.Count)
            throw new InvalidDataException("The saved goals do not match this mission");
        completedTasks.Clear();
        foreach (var task in tasksInGroup)
        {
            task.RestoreInternalStateFrom(reader);
            if (reader.ReadBoolean())
                completedTasks.Add(task);
        }
        activeTask = tasksInGroup[reader.ReadIndex(tasksInGroup.Count)];
    }

    protected void SubtaskCompleted() => OnSubtaskCompleted?.Invoke();
}
