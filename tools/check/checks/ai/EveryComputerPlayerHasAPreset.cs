namespace MapRoom.ContentCheck;

/// <summary>Does each country, and the guerrilla, have a preset that exists? Without one it ends its turns at once.</summary>
public sealed class EveryComputerPlayerHasAPreset : IContentCheck
{
    private const string Address = "configs/ai_behaviors";

    public void Run(Pack pack, Faults faults)
    {
        var presets = pack.Get<AiTasksParameters>("configs/ai_tasks").presets.Select(preset => preset.name).ToHashSet();
        var behaviors = pack.Get<AiPlayersBehaviorsParameters>(Address).scenarios;
        faults.In(Address).Exactly("scenario", behaviors.Select(behavior => behavior.scenarioId), pack.ScenarioIds);
        foreach (var scenario in pack.Scenarios)
            foreach (var behavior in behaviors.Where(behavior => behavior.scenarioId == scenario.Id))
                Check(behavior, scenario, presets, faults.In(Address).At(scenario.Id));
    }

    private static void Check(ScenarioAiBehaviors behavior, Scenario scenario, HashSet<string> presets, Faults faults)
    {
        faults.Complete("country", behavior.countries.Select(country => country.countryId), scenario.Players.Append(Scenario.Guerrilla));
        foreach (var country in behavior.countries)
            faults.At($"country {country.countryId}").Known("preset", country.presetName, presets);
    }
}
