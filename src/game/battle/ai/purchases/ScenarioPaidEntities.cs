namespace MapRoom.Ai;

public sealed record ScenarioPaidEntities(string scenarioId, CountryPaidEntities[] countries);
