namespace MapRoom.Meta;

public sealed record ScenarioStartBonusesParameters(string scenarioId, StartBonusParameters[] startBonuses);
