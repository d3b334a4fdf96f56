/*
 * Compares the ids of the pack's scenarios with the rows of both probability tables, one table at
 * a time.
 */
using MapRoom.Events;

namespace MapRoom.ContentCheck;

/// <summary>Does each scenario say how often events and special tasks come?</summary>
public sealed class ScenariosHaveChances : IQuestion
{
    /// <summary>
    /// Both tables are read as the same record; the extension is added only for the message.
    /// </summary>
    private static readonly string[] Addresses = ["configs/events_chances", "configs/spec_tasks_chances"];

    public IEnumerable<string> FindFaults(Pack pack) =>
        from address in Addresses
        from fault in Find.Differences("the scenario", pack.Scenarios.Select(scenario => scenario.Id).ToArray(), Array.ConvertAll(pack.Get<ScenariosProbabilityConfig>(address).scenarios, scenario => scenario.scenarioId), $"{address}.json")
        select fault;
}
