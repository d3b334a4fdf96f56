namespace MapRoom.Ai;

public sealed record AiTasksPreset(string name, IReadOnlyList<AiTasksSettings> tasks);
