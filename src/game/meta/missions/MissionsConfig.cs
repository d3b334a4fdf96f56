namespace MapRoom.Meta;

/// <summary>The asset "configs/tasks".</summary>
public sealed record MissionsConfig(ScenarioMissionsParameters[] scenarios);
