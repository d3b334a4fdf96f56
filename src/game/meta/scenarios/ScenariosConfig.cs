namespace MapRoom.Meta;

/// <summary>The asset "configs/scenarios".</summary>
public sealed record ScenariosConfig(ScenarioParameters[] scenarios);
