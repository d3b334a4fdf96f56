namespace MapRoom.Missions;

public delegate void TaskStateUpdated();
public delegate void TaskCompletedDelegate();

/// <summary>A goal that watches the battle.</summary>
public interface ITask
{
    /// <summary>Something inside has changed: check it now.</summary>
    event TaskStateUpdated OnTaskStateUpdated;

    /// <summary>One more goal of a group is reached while others are still open.</summary>
    event TaskCompletedDelegate OnSubtaskCompleted;

    /// <summary>What is still missing, never below 0.</summary>
    int counter { get; }

    /// <summary>What the counter counts; the battle's controls take its icon from it.</summary>
    string counterType { get; }

    string shortDescription { get; }

    bool IsConditionPerformed();

    /// <summary>False when the goal can no longer be reached.</summary>
    bool CheckForFeasibility();

    string GetFullDescription(bool isPerformed);

    /// <summary>Counts again and tells whether the shown value has changed.</summary>
    bool UpdateCounter();

    void SaveInternalStateTo(BinaryWriter writer);

    void RestoreInternalStateFrom(BinaryReader reader);
}
