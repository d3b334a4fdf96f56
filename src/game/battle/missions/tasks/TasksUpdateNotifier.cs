using MapRoom.Commands;

namespace MapRoom.Missions;

public sealed class TasksUpdateNotifier : AsyncDataInitializer<IBattle, IBattleCommandsQueue>, ITasksUpdateNotifier
{
    public event TasksUpdatedDelegate? OnTasksUpdated;

    public override IEnumerator LoadData(IBattle battle, IBattleCommandsQueue commandsQueue)
    {
        battle.OnCurrentPlayerChanged += RaiseTasksUpdated;
        battle.OnNewTurnStarted += RaiseTasksUpdated;
        commandsQueue.OnCommandsApplied += RaiseTasksUpdated;
        battle.userPlayer.OnResourcesAmountChanged += RaiseTasksUpdated;
        yield break;
    }

    private void RaiseTasksUpdated() => OnTasksUpdated?.Invoke();
}
