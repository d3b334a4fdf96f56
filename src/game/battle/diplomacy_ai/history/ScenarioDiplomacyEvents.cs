namespace MapRoom.DiplomacyAi;

public sealed record ScenarioDiplomacyEvents(string scenario, DiplomacyEvent[] diplomacyEvents);
