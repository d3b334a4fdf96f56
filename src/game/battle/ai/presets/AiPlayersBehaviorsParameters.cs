namespace MapRoom.Ai;

public sealed record AiPlayersBehaviorsParameters(IReadOnlyList<ScenarioAiBehaviors> scenarios);
