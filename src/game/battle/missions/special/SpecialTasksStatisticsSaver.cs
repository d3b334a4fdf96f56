using MapRoom.Profile;

namespace MapRoom.Missions;

/// <summary>Counts in the profile the completed tasks, and the won battles in which none failed.</summary>
public sealed class SpecialTasksStatisticsSaver : BaseObject
{
    private readonly IProfile _profile;
    private readonly IActiveSpecialTaskController _specialTaskController;

    public SpecialTasksStatisticsSaver(IProfile profile, IActiveSpecialTaskController specialTaskController, IVictoryModel victoryModel)
    {
        (_profile, _specialTaskController) = (profile, specialTaskController);
        specialTaskController.OnTaskCompleted += (_, _) => CountTask();
        victoryModel.OnUserLeftWonBattle += CountBattle;
    }

    private void CountTask() => _profile.SetCompletedSpecialTasksAmount(_profile.GetCompletedSpecialTasksAmount() + 1);

    private void CountBattle()
    {
        if (!_specialTaskController.hasFailedTasks)
            _profile.SetMatchesWithNoSpecialTasksFailedAmount(_profile.GetMatchesWithNoSpecialTasksFailedAmount() + 1);
    }
}
