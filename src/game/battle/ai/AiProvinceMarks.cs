namespace MapRoom.Ai;

/// <summary>Sets of provinces in the AI memory, with which a task tells later tasks what to leave alone this turn.</summary>
internal static class AiProvinceMarks
{
    public static void Mark(this IAiMemory memory, AiMemoryVariable variableId, IEnumerable<int> provinces) =>
        memory.SetVariable(variableId, (int[])[.. memory.GetVariable<int[]>(variableId, []), .. provinces]);

    public static bool IsMarked(this IAiMemory memory, AiMemoryVariable variableId, int provinceId) =>
        memory.GetVariable<int[]>(variableId, []).Contains(provinceId);
}
