namespace MapRoom.Ai;

public sealed record AiTasksParameters(IReadOnlyList<AiTasksPreset> presets);
