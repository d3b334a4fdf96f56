namespace MapRoom.Ai;

public sealed class AiMemory : BaseObject, IAiMemory
{
    private readonly Dictionary<AiMemoryVariable, object> _variables = [];

    public void SetVariable(AiMemoryVariable variableId, object value) => _variables[variableId] = value;

    public T GetVariable<T>(AiMemoryVariable variableId, T defaultValue) =>
        _variables.TryGetValue(variableId, out var value) ? (T)value : defaultValue;

    public void RemoveVariable(AiMemoryVariable variableId) => _variables.Remove(variableId);

    public void Clear() => _variables.Clear();
}
