/*
 * Matches the rows of historical events with the scenarios by id, looks for repeated event ids in
 * each row, and then checks each event's countries, relation, turns and probability.
 */
using MapRoom.Diplomacy;
using MapRoom.DiplomacyAi;

namespace MapRoom.ContentCheck;

/// <summary>Is each war or alliance that history suggests between two countries of its scenario, from the second turn on?</summary>
public sealed class HistoryCanHappen : IQuestion
{
    private const string File = "configs/diplomacy_events.json";

    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        from row in pack.Get<DiplomacyEventsConfig>("configs/diplomacy_events").scenariosEvents
        where row.scenario == scenario.Id
        from fault in Find.Repeated("the event", row.diplomacyEvents.Select(happening => happening.id), $"{File}: {scenario.Id}").Concat(row.diplomacyEvents.SelectMany(happening => FindFaults(happening, scenario)))
        select fault;

    /// <summary>
    /// Both countries are looked up among the scenario's players, and the later checks run even if
    /// one is unknown, so an event can give several faults.
    /// </summary>
    private static IEnumerable<string> FindFaults(DiplomacyEvent it, Scenario scenario)
    {
        var place = $"{File}: {scenario.Id}, event {it.id}";
        foreach (var fault in Find.Unknown("country with land", [(it.fromCountryId, place), (it.toCountryId, place)], scenario.Players))
            yield return fault;
        if (it.fromCountryId == it.toCountryId)
            yield return $"{place}: a country cannot turn against itself";
        // The two «not» must be joined by «and»; with «or» the test would be true for any
        // relation.
        if (it.newRelation is not CountriesRelations.Ally and not CountriesRelations.Enemy)
            yield return $"{place}: newRelation is {it.newRelation}, expected Ally or Enemy";
        // Turns 2 to 2 with a probability of 1 pass. Turns 5 to 4, a first turn of 1 or a
        // probability of 0 fail, all with the same message.
        if (it.minTurn < 2 || it.minTurn > it.maxTurn || it.probability is <= 0 or > 1)
            yield return $"{place}: expected 2 ≤ minTurn ≤ maxTurn and a probability up to 1";
    }
}
