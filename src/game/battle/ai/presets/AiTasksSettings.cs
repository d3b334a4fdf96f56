namespace MapRoom.Ai;

public sealed record AiTasksSettings(string name, string parameters);
