namespace MapRoom.Missions;

internal static class GoalParameters
{
    /// <summary>One array for each goal that asks to hold provinces.</summary>
    public static IEnumerable<int[]> GetProvincesToHold(this ITaskInfo victoryGoal) => victoryGoal.GetAll<OccupyProvincesParameters>()
        .Where(goal => goal.isVictoryConditions).Select(goal => goal.provincesIds);

    /// <summary>All provinces that the goal asks to take or to hold.</summary>
    public static IEnumerable<int> GetProvincesToOwn(this ITaskInfo victoryGoal)
    {
        var toTake = victoryGoal.GetAll<CaptureProvincesTaskParameters>().Where(goal => goal.shouldBeOwned);
        return victoryGoal.GetProvincesToHold().Concat(toTake.Select(goal => goal.provincesIds ?? [])).SelectMany(provinces => provinces);
    }

    /// <summary>The parameters of all goals of one kind, also of those inside groups.</summary>
    public static IEnumerable<T> GetAll<T>(this ITaskInfo goal) where T : class => goal switch
    {
        ITaskInfo<IReadOnlyList<ITaskInfo>> group => group.parameters.SelectMany(GetAll<T>),
        ITaskInfo<T> leaf => [leaf.parameters],
        _ => [],
    };
}
