namespace MapRoom.Events;

public sealed record ScenarioCountryEventGroup(string scenarioId, int countryId, EventGroupParameters[] eventGroups);
