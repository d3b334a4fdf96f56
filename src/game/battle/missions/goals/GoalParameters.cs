namespace MapRoom.Missions;

internal static class GoalParameters
{
    /// <summary>All provinces that the goal asks to take or to hold.</summary>
    public static IEnumerable<int> GetProvincesToOwn(this ITaskInfo victoryGoal)
    {
        var toHold = victoryGoal.GetAll<OccupyProvincesParameters>().Where(goal => goal.isVictoryConditions);
        var toTake = victoryGoal.GetAll<CaptureProvincesTaskParameters>().Where(goal => goal.shouldBeOwned);
        return toHold.SelectMany(goal => goal.provincesIds).Concat(toTake.SelectMany(goal => goal.provincesIds ?? []));
    }

    /// <summary>The parameters of all goals of one kind, also of those inside groups.</summary>
    public static IEnumerable<T> GetAll<T>(this ITaskInfo goal) where T : class => goal switch
    {
        ITaskInfo<IReadOnlyList<ITaskInfo>> group => group.parameters.SelectMany(GetAll<T>),
        ITaskInfo<T> leaf => [leaf.parameters],
        _ => [],
    };
}
