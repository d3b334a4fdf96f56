using MapRoom.Ai;

namespace MapRoom.ContentCheck;

/// <summary>Does each country, and the guerrilla, have a preset that exists? Without one it ends its turns at once.</summary>
public sealed class EveryComputerPlayerHasAPreset : IQuestion
{
    private const string File = "configs/ai_behaviors.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var presets = pack.Get<AiTasksParameters>("configs/ai_tasks").presets.Select(preset => preset.name).ToArray();
        var behaviors = pack.Get<AiPlayersBehaviorsParameters>("configs/ai_behaviors").scenarios;
        return Find.Differences("the scenario", pack.Scenarios.Select(scenario => scenario.Id).ToArray(), behaviors.Select(scenario => scenario.scenarioId).ToArray(), File).Concat(
            from scenario in pack.Scenarios
            from behavior in behaviors
            where behavior.scenarioId == scenario.Id
            from fault in Find.Missing("the country", scenario.Players.Append(Scenario.Guerrilla), behavior.countries.Select(country => country.countryId), $"{File}: {scenario.Id}")
                .Concat(Find.Unknown("preset", behavior.countries.Select(country => (country.presetName, $"{File}: {scenario.Id}, country {country.countryId}")), presets))
            select fault);
    }
}
