namespace MapRoom.Tests.Kit;

/// <summary>
/// Leads the user's country with the preset that it has when the computer leads it. Wars without a person need this; the
/// game has no such switch.
/// </summary>
public sealed class UsersComputer
{
    private readonly IBattle _battle;
    private readonly IAiMemory _memory;
    private readonly IUnitsRelocationOrder _marches;
    private readonly IBattleCommandsQueue _orders;
    private readonly List<IAiTask> _tasks = [];

    public UsersComputer(IBattle battle, IBattleConfig battleConfig, IAiMemory memory, IUnitsRelocationOrder marches,
        IBattleCommandsQueue orders, IAiPlayersBehaviorsConfig behaviors, IAiBehaviorPresetsConfig presets,
        IReadOnlyList<IAiTask> availableTasks)
    {
        (_battle, _memory, _marches, _orders) = (battle, memory, marches, orders);
        var presetName = behaviors.GetPresetNameFor(battleConfig.userCountryId, battleConfig.selectedScenarioId);
        foreach (var config in presets.GetTasksOrder(presetName))
        {
            if (availableTasks.FirstOrDefault(task => task.GetType().Name == config.taskType) is not { } task)
                continue;
            // Tasks ask for the preset by the player's own name of it.
            task.AddConfig(battle.userPlayer.behaviorPreset, config.taskParameters);
            _tasks.Add(task);
        }
    }

    /// <summary>What the user has ordered comes first: the tasks don't count the units on their way.</summary>
    public void PlayTurn()
    {
        var user = _battle.userPlayer;
        _orders.ApplyCommands();
        _memory.SetVariable(AiMemoryVariable.HasPlayerEnemies, _battle.HasCountryEnemies(user.country.id));
        foreach (var task in _tasks)
            for (var runs = task.repeatTwice ? 2 : 1; runs > 0 && !user.isDestroyed; runs--)
                Perform(task, user);
        _memory.Clear();
        _marches.Clear();
        user.FinishMoves();
    }

    private void Perform(IAiTask task, IPlayer user)
    {
        if (!task.ExecutionConditionSatisfiedFor(user, _memory))
            return;
        var isDone = false;
        while (!isDone && !user.isDestroyed)
        {
            isDone = task.Perform(user, _memory);
            while (_marches.hasPendingOrders)
                _marches.PerformPendingOrders();
        }
    }
}
