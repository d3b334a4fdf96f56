namespace MapRoom.Diplomacy;

public sealed record ScenarioDiplomacyActionsParameters(string scenarioId, DiplomacyActionPriceParameters[] diplomacyActionsParameters);
