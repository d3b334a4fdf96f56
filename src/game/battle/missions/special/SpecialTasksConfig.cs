namespace MapRoom.Missions;

/// <summary>The asset "configs/spec_tasks".</summary>
public sealed record SpecialTasksConfig(SpecialTasksList[] tasks);
