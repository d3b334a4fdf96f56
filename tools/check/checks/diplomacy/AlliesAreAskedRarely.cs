namespace MapRoom.ContentCheck;

/// <summary>Does the user have to save up before he asks his allies for resources again? Otherwise he lives on their treasuries.</summary>
public sealed class AlliesAreAskedRarely : IContentCheck
{
    private const string Prices = "configs/diplomacy_actions";
    private const int LeastTurns = 6;

    public void Run(Pack pack, Faults faults)
    {
        var points = pack.Get<DiplomacyPointsConfig>("configs/diplomacy_points").parameters.ToLookup(row => row.scenarioId);
        foreach (var scenario in pack.Get<DiplomacyActionsConfig>(Prices).scenarioDiplomacyParameters)
        {
            var least = LeastTurns * points[scenario.scenarioId].Select(row => row.pointsParameters.pointsPerTurn).DefaultIfEmpty().Max();
            foreach (var (action, price) in scenario.diplomacyActionsParameters)
                faults.In(Prices).At(scenario.scenarioId).Expect(action != DiplomacyAction.RequestResources || price >= least,
                    $"RequestResources must cost at least {least}, what the richest country gains in {LeastTurns} turns");
        }
    }
}
