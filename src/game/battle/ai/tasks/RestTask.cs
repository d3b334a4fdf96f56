namespace MapRoom.Ai;

/// <summary>Tells the tasks after it which units are too weak to be sent elsewhere.</summary>
public sealed class RestTask : BaseObject, IAiTask
{
    private readonly Dictionary<string, int> _presetsMinHealthValue = [];

    public bool repeatTwice => false;

    public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => true;

    public void AddConfig(string presetName, string parameters) =>
        _presetsMinHealthValue.TryAdd(presetName, int.Parse(parameters, CultureInfo.InvariantCulture));

    public bool Perform(IPlayer player, IAiMemory memory)
    {
        memory.SetVariable(AiMemoryVariable.MinIdleUnitsHealth, _presetsMinHealthValue[player.behaviorPreset]);
        return true;
    }
}
