namespace MapRoom.Events;

/// <summary>The asset "configs/events_groups".</summary>
public sealed record EventsGroupsConfig(ScenarioCountryEventGroup[] groupsForPairs);
