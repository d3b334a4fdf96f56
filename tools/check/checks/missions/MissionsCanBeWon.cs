namespace MapRoom.ContentCheck;

/// <summary>Does each mission leave the time that its goals take, and is its country offered the units that it must call up?</summary>
public sealed class MissionsCanBeWon : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            foreach (var country in scenario.Missions)
            {
                var offered = Array.ConvertAll(Offers.To(country.countryId, scenario, pack), offer => offer.unitsType);
                foreach (var mission in country.missions)
                    Check([.. GoalFinder.OfMission(scenario, country.countryId, mission).Where(goal => !goal.IsGroup)], offered, faults);
            }
    }

    private static void Check(Goal[] goals, TroopsUnitType[] offered, Faults faults)
    {
        var deadline = goals.Where(goal => !goal.IsVictory).Select(goal => (goal.Parameters as HoldOutParameters)?.turns).Min();
        foreach (var goal in goals.Where(goal => goal.IsVictory))
            if (FindFault(goal, deadline, offered) is { } fault)
                goal.FaultsIn(faults).Add(fault);
    }

    private static string? FindFault(Goal goal, int? deadline, TroopsUnitType[] offered) => goal.Parameters switch
    {
        HoldOutParameters it when it.turns > deadline => DescribeDelay(it.turns, deadline),
        OccupyProvincesParameters it when it.turns > deadline => DescribeDelay(it.turns, deadline),
        HireReinforcementsParameters { unitType: { } types } when !types.Intersect(offered).Any() =>
            "the country is offered none of these unit types in configs/reinforcements",
        _ => null,
    };

    private static string DescribeDelay(int turns, int? deadline) => $"takes {turns} turns, but the mission is lost after {deadline}";
}
