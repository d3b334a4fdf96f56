namespace MapRoom.Events;

/// <summary>The assets "configs/events_chances" and "configs/spec_tasks_chances".</summary>
public sealed record ScenariosProbabilityConfig(ScenarioProbability[] scenarios);
