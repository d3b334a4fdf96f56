namespace MapRoom.ContentCheck;

/// <summary>Does each scenario have its prices, and each country that the user may lead its diplomacy points?</summary>
public sealed class ScenariosHaveDiplomaticTables : IContentCheck
{
    private const string Prices = "configs/diplomacy_actions", Points = "configs/diplomacy_points";

    public void Run(Pack pack, Faults faults)
    {
        CheckPrices(pack, faults.In(Prices));
        CheckPoints(pack, faults.In(Points));
    }

    private static void CheckPrices(Pack pack, Faults faults)
    {
        var scenarios = pack.Get<DiplomacyActionsConfig>(Prices).scenarioDiplomacyParameters;
        faults.Exactly("scenario", scenarios.Select(row => row.scenarioId), pack.ScenarioIds);
        foreach (var row in scenarios)
            faults.At(row.scenarioId).Once("action", row.diplomacyActionsParameters.Select(price => price.diplomacyAction));
    }

    private static void CheckPoints(Pack pack, Faults faults)
    {
        var points = pack.Get<DiplomacyPointsConfig>(Points).parameters;
        var expected = pack.Scenarios.SelectMany(scenario => scenario.Playable.Select(country => (scenario.Id, country))).ToArray();
        faults.Exactly("country", points.Select(row => (row.scenarioId, row.countryId)), expected);
        foreach (var row in points)
            faults.At(row.scenarioId).At($"country {row.countryId}")
                .Expect(row.pointsParameters.startPoints <= row.pointsParameters.maxPoints,
                "startPoints must be at most maxPoints");
    }
}
