namespace MapRoom.Ai;

/// <summary>State kept between the steps of a computer player's turn. Empty between turns.</summary>
public interface IAiMemory
{
    void SetVariable(AiMemoryVariable variableId, object value);

    T GetVariable<T>(AiMemoryVariable variableId, T defaultValue);

    void RemoveVariable(AiMemoryVariable variableId);

    void Clear();
}
