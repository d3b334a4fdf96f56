namespace MapRoom.Ai;

/// <summary>A task's working state during one step.</summary>
public class AiTaskExecutionState : BaseObject
{
    private const int NoProvince = -1;

    /// <summary>True in the step that collected the source provinces.</summary>
    public bool firstExecution { get; set; }

    /// <summary>The provinces still to process. This is the list held in the AI memory, so removals persist between steps.</summary>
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
