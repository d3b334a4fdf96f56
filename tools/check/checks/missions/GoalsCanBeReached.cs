namespace MapRoom.ContentCheck;

/// <summary>Does each goal ask for something that can happen, with everything that its kind needs?</summary>
public sealed class GoalsCanBeReached : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var goal in pack.Goals)
            if ((goal.IsGroup ? FindFaultOfGroup(goal) : FindFault(goal)) is { } fault)
                goal.FaultsIn(faults).Add(fault);
    }

    private static string? FindFaultOfGroup(Goal goal) =>
        goal.Node.subTasks.Length == 0 ? "a group needs at least one goal in subTasks" : null;

    private static string? FindFault(Goal goal) => goal.Parameters switch
    {
        CaptureProvincesTaskParameters { provincesIds: null or [], amount: null } => "needs provincesIds or an amount",
        CaptureProvincesTaskParameters { amount: not null, provincesFilter: null } => "an amount needs a provincesFilter, land or key",
        OccupyProvincesParameters it when it.isVictoryConditions != goal.IsVictory => $"isVictoryConditions must be {goal.IsVictory} here",
        DestroyDivisionsParameters it when it.isVictoryConditions != goal.IsVictory => $"isVictoryConditions must be {goal.IsVictory} here",
        DestroyDivisionsParameters { unitType: [] } or HireReinforcementsParameters { unitType: [] } =>
            "an empty unitType matches nothing; leave it out for all types",
        DecreaseCountryProvincesParameters { provincesFilter: null } => "needs a provincesFilter, land or key",
        CountryLostProvincesParameters { provincesIds: null, provincesFilter: null } => "needs provincesIds or a provincesFilter",
        ResearchTaskParameters { researchIndex: not null, trees: null } => "researchIndex needs trees",
        _ => null,
    };
}
