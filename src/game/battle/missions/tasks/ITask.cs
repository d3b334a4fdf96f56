namespace MapRoom.Missions;

public delegate void TaskStateUpdated();
public delegate void TaskCompletedDelegate();

/// <summary>A goal that watches the battle.</summary>
public interface ITask
{
    /// <summary>The task's state has changed and it should be checked now.</summary>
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

    /// <summary>
    /// A country that the open goal needs is out of the war. Unlike feasibility, which also asks whether the whole task could be set
    /// now, this is final.
    /// </summary>
    bool isLost { get; }

    /// <summary>The fewest turns that have to pass before the condition can be met.</summary>
    int turnsNeeded { get; }

    string GetFullDescription(bool isPerformed);

    /// <summary>Recounts and returns whether the displayed value has changed.</summary>
    bool UpdateCounter();

    void SaveInternalStateTo(BinaryWriter writer);

    void RestoreInternalStateFrom(BinaryReader reader);
}
