namespace MapRoom.Ai;

/// <summary>One task of a preset: its class name and a parameter string that the task parses itself.</summary>
public readonly record struct TaskExecutionConfig(string taskType, string taskParameters);
