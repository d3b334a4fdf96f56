using MapRoom.Events;

namespace MapRoom.Missions;

/// <summary>Draws the next special task. Each is drawn once in a battle, whether or not it could be set.</summary>
public sealed class SpecialTasksActivateBattleTurnStartAction(
    IRandom random, IActiveSpecialTaskController activeTaskController, IEndGameTracker endGameTracker)
    : ProbabilityDependentBattleTurnStartAction(random), ISpecialTasksActivateAction
{
    private readonly List<ISpecialTaskInfo> _possibleTasks = [];

    /// <summary>Each index counts among the tasks that were left at its draw, so a restore repeats the draws in order.</summary>
    private readonly List<int> _removedTasksIndexes = [];

    public override string progressChunkId => "special_tasks";

    protected override string configName => "configs/spec_tasks_chances";

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        yield return base.LoadData(assetsContainer, battleConfig);
        var config = assetsContainer.LoadAssetAsync<SpecialTasksConfig>("configs/spec_tasks");
        yield return config;
        var list = Array.Find(config.Demand().tasks,
            it => it.countryId == battleConfig.userCountryId && it.scenarioId == battleConfig.selectedScenarioId);
        _possibleTasks.AddRange(list?.tasks ?? []);
    }

    protected override bool CheckCustomConditions() => !activeTaskController.isTaskActivated && _possibleTasks.Count > 0;

    protected override void Activate()
    {
        if (endGameTracker.userWonBattle || endGameTracker.userFailedBattle)
            return;
        while (CheckCustomConditions())
        {
            var task = Draw(random.Between(0, _possibleTasks.Count));
            if (task.duration > endGameTracker.turnsLeft)
                continue; // the mission would end before the task's time is up
            Failsafe.Run($"special task {task.taskParameters.rootTask.descriptionId}", () => activeTaskController.TryActivateTask(task));
        }
    }

    protected override void SaveCustomStateTo(BinaryWriter writer)
    {
        writer.WriteNumbers(_removedTasksIndexes);
        writer.Write(activeTaskController.isTaskActivated);
        activeTaskController.SaveInternalStateTo(writer);
    }

    protected override void RestoreCustomStateFrom(BinaryReader reader)
    {
        ISpecialTaskInfo? lastDrawn = null;
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
            lastDrawn = Draw(reader.ReadIndex(_possibleTasks.Count));
        if (reader.ReadBoolean())
            activeTaskController.RestoreActiveTask(lastDrawn ?? throw new InvalidDataException("The active special task was never drawn"));
        activeTaskController.RestoreInternalStateFrom(reader);
    }

    private ISpecialTaskInfo Draw(int index)
    {
        var task = _possibleTasks[index];
        _possibleTasks.RemoveAt(index);
        _removedTasksIndexes.Add(index);
        return task;
    }
}
