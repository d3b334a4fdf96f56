namespace MapRoom.Missions;

/// <summary>Creates the mission's goals before a stored battle restores their state.</summary>
public sealed class MissionsInitializer : AsyncDataInitializer<ITasksFactory, IBattleConfig, IEndGameTracker>
{
    public override IEnumerator LoadData(ITasksFactory tasksFactory, IBattleConfig battleConfig, IEndGameTracker endGameTracker)
    {
        var victoryGoal = battleConfig.task.victoryGoal.CreateBattleTask(tasksFactory);
        var defeatConditions = battleConfig.task.defeatGoal.CreateBattleTask(tasksFactory);
        endGameTracker.SetGoals(victoryGoal, defeatConditions);
        yield break;
    }
}
