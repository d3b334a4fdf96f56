namespace MapRoom.Meta;

internal sealed record ScenarioDetailedInfo(string scenarioId, string scenarioDescriptionLoc, int price, ScenarioState state)
    : IScenarioDetailedInfo;
