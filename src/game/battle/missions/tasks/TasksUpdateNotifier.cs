using MapRoom.Commands;

namespace MapRoom.Missions;

public sealed class TasksUpdateNotifier : AsyncDataInitializer<IBattle, IBattleCommandsQueue>, ITasksUpdateNotifier
{
    public event TasksUpdatedDelegate? OnTasksUpdated;

    public override IEnumerator LoadData(IBattle battle, IBattleCommandsQueue commandsQueue)
    {
        battle.OnCurrentPlayerChanged += UpdateTasks;
        battle.OnNewTurnStarted += UpdateTasks;
        commandsQueue.OnCommandsApplied += UpdateTasks;
        battle.userPlayer.OnResourcesAmountChanged += () =>
        {
            if (!commandsQueue.isApplying) // a captured province may pay before its fight is counted; the end of the orders follows
                UpdateTasks();
        };
        yield break;
    }

    public void UpdateTasks() => OnTasksUpdated?.Invoke();
}
