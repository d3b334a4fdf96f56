namespace MapRoom.Missions;

public delegate void SpecialTaskActivatedDelegate(string taskDescription, int turns, int expReward);

public delegate void SpecialTaskCompletedDelegate(string taskDescription, int expReward);

public delegate void SpecialTaskFailedDelegate(string taskDescription);

public delegate void SpecialTaskShownDelegate();

/// <summary>The extra goal that a battle sets from time to time; at most one at once.</summary>
public interface IActiveSpecialTaskController
{
    event SpecialTaskActivatedDelegate OnTaskActivated;

    event SpecialTaskCompletedDelegate OnTaskCompleted;

    event SpecialTaskFailedDelegate OnTaskFailed;

    event SpecialTaskShownDelegate OnSpecialTaskShown;

    int activeTaskReward { get; }

    bool isTaskActivated { get; }

    bool isSpecialTaskShown { get; }

    /// <summary>With the progress made. Only while a task is active.</summary>
    string fullActiveTaskInfo { get; }

    /// <summary>Only while a task is active.</summary>
    string activeTaskShortDescription { get; }

    /// <summary>Which provinces the active task asks the user to take or hold.</summary>
    IReadOnlyCollection<int> activeTaskProvinces { get; }

    /// <summary>The user's turns, this one included.</summary>
    int turnsLeft { get; }

    int turnsLimit { get; }

    bool hasFailedTasks { get; }

    /// <summary>Refuses a task that is done already or cannot be done.</summary>
    bool TryActivateTask(ISpecialTaskInfo specialTaskInfo);

    void NotifySpecialTaskWasShown();

    /// <summary>Activates the task without raising events; its state is restored afterwards.</summary>
    void RestoreActiveTask(ISpecialTaskInfo specialTaskInfo);

    void SaveInternalStateTo(BinaryWriter writer);

    void RestoreInternalStateFrom(BinaryReader reader);
}
