namespace MapRoom.Ai;

public sealed record ScenarioAiBehaviors(string scenarioId, IReadOnlyList<CountryBehaviorPreset> countries);
