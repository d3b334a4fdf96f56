namespace MapRoom.Events;

/// <summary>The asset "configs/events_chains": which events the user's country can meet.</summary>
public sealed record EventsChainsConfig(ScenarioCountryEventsChains[] eventsChainsForPairs)
{
    public EventInChainParameters[] GetEventsFor(IBattleConfig battle) => eventsChainsForPairs
        .FirstOrDefault(it => it.scenarioId == battle.selectedScenarioId && it.countryId == battle.userCountryId)?.events ?? [];
}
