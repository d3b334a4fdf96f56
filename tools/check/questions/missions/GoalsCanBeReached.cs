using MapRoom.Missions;

namespace MapRoom.ContentCheck;

/// <summary>Does each goal ask for something that can happen, with everything that its kind needs?</summary>
public sealed class GoalsCanBeReached : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from goal in pack.Goals
        let fault = goal.IsGroup ? FindFaultOfGroup(goal.Node) : FindFault(goal.Parameters, goal.IsVictory)
        where fault != null
        select $"{goal.Place}: {fault}";

    private static string? FindFaultOfGroup(TaskParameters node) => node.subTasks.Length == 0 ? "a group needs at least one goal in subTasks" : null;

    private static string? FindFault(object parameters, bool isVictory) => parameters switch
    {
        CaptureProvincesTaskParameters { provincesIds: null or [], amount: null } => "needs provincesIds or an amount",
        CaptureProvincesTaskParameters { amount: not null, provincesFilter: null } => "an amount needs a provincesFilter, land or key",
        OccupyProvincesParameters it when it.isVictoryСonditions != isVictory => $"isVictoryСonditions must be {isVictory} here",
        DestroyDivisionsParameters it when it.isVictoryСonditions != isVictory => $"isVictoryСonditions must be {isVictory} here",
        DestroyDivisionsParameters { unitType: [] } or HireReinforcementsParameters { unitType: [] } => "an empty unitType matches nothing; leave it out for all types",
        DecreaseCountryProvincesParameters { provincesFilter: null } => "needs a provincesFilter, land or key",
        CountryLostProvincesParameters { provincesIds: null, provincesFilter: null } => "needs provincesIds or a provincesFilter",
        ResearchTaskParameters { researchIndex: not null, trees: null } => "researchIndex needs trees",
        _ => null,
    };
}
