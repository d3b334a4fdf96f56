namespace MapRoom.ContentCheck;

/// <summary>Does each scenario say how often events and special tasks come?</summary>
public sealed class ScenariosHaveChances : IContentCheck
{
    private static readonly string[] Addresses = ["configs/events_chances", "configs/spec_tasks_chances"];

    public void Run(Pack pack, Faults faults)
    {
        foreach (var address in Addresses)
        {
            var scenarios = pack.Get<ScenariosProbabilityConfig>(address).scenarios;
            faults.In(address).Exactly("scenario", scenarios.Select(scenario => scenario.scenarioId), pack.ScenarioIds);
        }
    }
}
