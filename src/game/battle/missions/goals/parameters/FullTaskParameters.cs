namespace MapRoom.Missions;

/// <summary>One task tree: its root, and every other node in any order.</summary>
public sealed record FullTaskParameters(TaskParameters rootTask, TaskParameters[] subtasks);
