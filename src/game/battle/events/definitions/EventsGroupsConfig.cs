namespace MapRoom.Events;

/// <summary>The asset "configs/events_groups".</summary>
public sealed record EventsGroupsConfig(ScenarioCountryEventGroup[] groupsForPairs)
{
    public EventGroupParameters[] GetGroupsFor(IBattleConfig battle) => groupsForPairs
        .FirstOrDefault(it => it.scenarioId == battle.selectedScenarioId && it.countryId == battle.userCountryId)?.eventGroups ?? [];
}
