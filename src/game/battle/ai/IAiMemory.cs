namespace MapRoom.Ai;

/// <summary>What must last between two steps of a computer player's turn. Empty between turns.</summary>
public interface IAiMemory
{
    void SetVariable(AiMemoryVariable variableId, object value);

    T GetVariable<T>(AiMemoryVariable variableId, T defaultValue);

    void RemoveVariable(AiMemoryVariable variableId);

    void Clear();
}
