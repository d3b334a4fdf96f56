namespace MapRoom.Missions;

/// <summary>
/// A single runtime goal. Subclasses update their counter at the end of the constructor, so a new goal shows the right value.
/// </summary>
public abstract class Task<T>(ITaskInfo<T> info) : BaseObject, ITask
{
    public event TaskStateUpdated? OnTaskStateUpdated;

    /// <summary>A single goal has no goals inside it.</summary>
    public event TaskCompletedDelegate OnSubtaskCompleted
    {
        add { }
        remove { }
    }

    public int counter { get; protected set; }
    public string counterType { get; protected set; } = info.type.ToString();
    public string shortDescription { get; protected set; } = info.description;

    public virtual bool isLost => false;

    public virtual int turnsNeeded => 0;

    protected T parameters { get; } = info.parameters;
    protected string fullDescription { get; set; } = info.fullGoalDescription;

    public abstract bool IsConditionPerformed();

    public virtual bool CheckForFeasibility() => true;

    public string GetFullDescription(bool isPerformed) => isPerformed || IsConditionPerformed()
        ? $"<color=#00ff00><s>{shortDescription}</s></color>"
        : GetCustomFullDescription();

    public bool UpdateCounter()
    {
        var before = counter;
        counter = GetCurrentCounterNotNegative();
        return counter != before;
    }

    public void SaveInternalStateTo(BinaryWriter writer) => DoCustomSaveTo(writer);

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
        DoCustomRestoreFrom(reader);
        UpdateCounter();
    }

    protected abstract string GetCustomFullDescription();

    /// <summary>What is still missing; may be negative.</summary>
    protected abstract int GetCurrentCounter();

    protected int GetCurrentCounterNotNegative() => Math.Max(0, GetCurrentCounter());

    protected virtual void DoCustomSaveTo(BinaryWriter writer)
    {
    }

    protected virtual void DoCustomRestoreFrom(BinaryReader reader)
    {
    }

    protected void TaskStateUpdated() => OnTaskStateUpdated?.Invoke();
}
