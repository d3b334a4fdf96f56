namespace MapRoom.Ai;

/// <summary>One task of a preset: the name of its class and the text that the task reads itself.</summary>
public readonly record struct TaskExecutionConfig(string taskType, string taskParameters);
