namespace MapRoom.Ai;

/// <summary>What a task notes down during one step.</summary>
public class AiTaskExecutionState : BaseObject
{
    private const int NoProvince = -1;

    /// <summary>True in the step that collected the source provinces.</summary>
    public bool firstExecution { get; set; }

    /// <summary>The provinces still to handle. The list is the memory's own: what is removed here stays removed.</summary>
    public List<int> sourceProvinces { get; set; } = [];

    public int selectedProvince { get; set; } = NoProvince;

    public List<AiBattleCommandsTarget> targets { get; } = [];

    public virtual void Clear()
    {
        firstExecution = false;
        sourceProvinces = [];
        selectedProvince = NoProvince;
        targets.Clear();
    }
}
