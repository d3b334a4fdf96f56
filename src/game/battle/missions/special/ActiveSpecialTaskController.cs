namespace MapRoom.Missions;

public sealed class ActiveSpecialTaskController(ITaskCreator taskCreator, ITaskParser taskParser, IBattle battle)
    : BaseObject, IActiveSpecialTaskController
{
    private ITask? _activeTask;

    public event SpecialTaskActivatedDelegate? OnTaskActivated;
    public event SpecialTaskCompletedDelegate? OnTaskCompleted;
    public event SpecialTaskFailedDelegate? OnTaskFailed;
    public event SpecialTaskShownDelegate? OnSpecialTaskShown;

    public int activeTaskReward { get; private set; }
    public bool isTaskActivated => _activeTask != null;
    public bool isSpecialTaskShown { get; private set; }
    public string fullActiveTaskInfo => activeTask.GetFullDescription(isPerformed: false);
    public string activeTaskShortDescription => activeTask.shortDescription;
    public IReadOnlyCollection<int> activeTaskProvinces { get; private set; } = [];
    public int turnsLeft { get; private set; }
    public int turnsLimit { get; private set; }
    public bool hasFailedTasks { get; private set; }

    private ITask activeTask =>
        _activeTask ?? throw new InvalidOperationException("No special task is active; check isTaskActivated first");

    public bool TryActivateTask(ISpecialTaskInfo specialTaskInfo)
    {
        var task = taskCreator.CreateTask(specialTaskInfo.taskParameters);
        if (task.IsConditionPerformed() || !task.CheckForFeasibility())
            return false;
        Activate(task, specialTaskInfo);
        isSpecialTaskShown = false;
        turnsLeft = turnsLimit = specialTaskInfo.duration;
        OnTaskActivated?.Invoke(task.shortDescription, turnsLeft, activeTaskReward);
        return true;
    }

    public void NotifySpecialTaskWasShown()
    {
        isSpecialTaskShown = true;
        OnSpecialTaskShown?.Invoke();
    }

    public void RestoreActiveTask(ISpecialTaskInfo specialTaskInfo) =>
        Activate(taskCreator.CreateTask(specialTaskInfo.taskParameters), specialTaskInfo);

    public void SaveInternalStateTo(BinaryWriter writer)
    {
        if (_activeTask != null)
        {
            _activeTask.SaveInternalStateTo(writer);
            writer.Write(isSpecialTaskShown);
        }
        writer.Write(turnsLeft);
        writer.Write(turnsLimit);
        writer.Write(hasFailedTasks);
    }

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
        if (_activeTask != null)
        {
            _activeTask.RestoreInternalStateFrom(reader);
            isSpecialTaskShown = reader.ReadBoolean();
        }
        turnsLeft = reader.ReadInt32();
        turnsLimit = reader.ReadInt32();
        hasFailedTasks = reader.ReadBoolean();
    }

    private void Activate(ITask task, ISpecialTaskInfo info)
    {
        _activeTask = task;
        activeTaskReward = info.expReward;
        activeTaskProvinces = [.. taskParser.ParseTask(info.taskParameters).GetProvincesToOwn()];
        battle.OnNewTurnStarted += CheckActiveTaskCompletion;
        task.OnTaskStateUpdated += CheckActiveTaskCompletion;
        battle.userPlayer.OnMovesCompleted += OnUserTurnFinished;
    }

    private void Deactivate()
    {
        battle.OnNewTurnStarted -= CheckActiveTaskCompletion;
        activeTask.OnTaskStateUpdated -= CheckActiveTaskCompletion;
        battle.userPlayer.OnMovesCompleted -= OnUserTurnFinished;
        _activeTask = null;
        activeTaskProvinces = [];
    }

    private void CheckActiveTaskCompletion()
    {
        if (_activeTask?.IsConditionPerformed() != true)
            return;
        var description = activeTaskShortDescription;
        Deactivate();
        OnTaskCompleted?.Invoke(description, activeTaskReward);
    }

    private void OnUserTurnFinished()
    {
        if (--turnsLeft > 0)
            return;
        CheckActiveTaskCompletion(); // most kinds don't report their progress, so what was done in this turn is not known yet
        if (!isTaskActivated)
            return;
        hasFailedTasks = true;
        var description = activeTaskShortDescription;
        Deactivate();
        OnTaskFailed?.Invoke(description);
    }
}
