namespace MapRoom.ContentCheck;

/// <summary>Is each war or alliance that history suggests between two countries of its scenario, from the second turn on?</summary>
public sealed class HistoryCanHappen : IContentCheck
{
    private const string Address = "configs/diplomacy_events";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            foreach (var row in pack.Get<DiplomacyEventsConfig>(Address).scenariosEvents.Where(row => row.scenario == scenario.Id))
            {
                faults.In(Address).At(scenario.Id).Once("event", row.diplomacyEvents.Select(happening => happening.id));
                foreach (var happening in row.diplomacyEvents)
                    Check(happening, scenario, faults.In(Address).At(scenario.Id).At($"event {happening.id}"));
            }
    }

    private static void Check(DiplomacyEvent it, Scenario scenario, Faults faults)
    {
        faults.Known("country with land", [it.fromCountryId, it.toCountryId], scenario.Players);
        faults.Expect(it.fromCountryId != it.toCountryId, "a country cannot turn against itself");
        faults.Expect(it.newRelation is CountriesRelations.Ally or CountriesRelations.Enemy, "newRelation must be Ally or Enemy");
        faults.Expect(it.minTurn > 1 && it.minTurn <= it.maxTurn, "minTurn must be 2 or more and at most maxTurn");
        faults.Expect(it.probability is > 0 and <= 1, "probability must be more than 0 and at most 1");
    }
}
