using System.Diagnostics;

namespace MapRoom.Ai;

/// <summary>
/// Plays the turns of the computer players, a few short steps per frame. State that outlives a frame is kept in the AI memory and the
/// relocation order.
/// </summary>
public sealed class AiController : BaseObject, IUpdatable
{
    private static readonly TimeSpan FrameBudget = TimeSpan.FromMilliseconds(21);

    private readonly IBattle _battle;
    private readonly IAiMemory _memory;
    private readonly IAiTasksRepository _tasksRepository;
    private readonly IUnitsRelocationOrder _unitsRelocationOrder;
    private readonly IAiBattleCommandsExecutor _commandsExecutor;
    private IPlayer? _activePlayer;

    public AiController(IBattle battle, IAiMemory memory, IAiTasksRepository tasksRepository,
        IUnitsRelocationOrder unitsRelocationOrder, IAiBattleCommandsExecutor commandsExecutor)
    {
        _battle = battle;
        _memory = memory;
        _tasksRepository = tasksRepository;
        _unitsRelocationOrder = unitsRelocationOrder;
        _commandsExecutor = commandsExecutor;
        battle.OnCurrentPlayerChanged += ActivePlayerChanged;
    }

    public void Update(float seconds)
    {
        if (_activePlayer != null)
            DoMove(_activePlayer);
    }

    private void ActivePlayerChanged()
    {
        if (_battle.currentPlayer.controllerType != PlayerControllerType.Ai)
            return;
        _activePlayer = _battle.currentPlayer;
        _memory.SetVariable(AiMemoryVariable.HasPlayerEnemies, _battle.HasCountryEnemies(_activePlayer.country.id));
    }

    private void DoMove(IPlayer player)
    {
        var tasks = _tasksRepository.GetPlayerTasks(player.behaviorPreset);
        var start = Stopwatch.GetTimestamp();
        do
        {
            if (player.isDestroyed || !TryDoStep(player, tasks))
            {
                FinishTurn(player);
                return;
            }
        }
        while (Stopwatch.GetElapsedTime(start) < FrameBudget);
    }

    /// <summary>Queued relocations run first, because the next task must see their result. False when nothing is left to do.</summary>
    private bool TryDoStep(IPlayer player, IReadOnlyList<IAiTask> tasks)
    {
        if (_memory.GetVariable(AiMemoryVariable.CurrentTaskIndex, defaultValue: 0) >= tasks.Count)
            return false;
        if (_unitsRelocationOrder.hasPendingOrders)
        {
            PerformRelocation(player);
            return true;
        }
        if (SelectTask(player, tasks) is not { } task)
            return false;
        PerformTask(task, player);
        return true;
    }

    private IAiTask? SelectTask(IPlayer player, IReadOnlyList<IAiTask> tasks)
    {
        var index = _memory.GetVariable(AiMemoryVariable.CurrentTaskIndex, defaultValue: 0);
        if (_memory.GetVariable(AiMemoryVariable.TaskRunning, defaultValue: false))
            return tasks[index];
        while (index < tasks.Count && !CanStart(tasks[index], player))
            index++;
        _memory.SetVariable(AiMemoryVariable.CurrentTaskIndex, index);
        _memory.SetVariable(AiMemoryVariable.TaskRunning, true);
        return index < tasks.Count ? tasks[index] : null;
    }

    private bool CanStart(IAiTask task, IPlayer player)
    {
        try
        {
            return task.ExecutionConditionSatisfiedFor(player, _memory);
        }
        catch (Exception error)
        {
            Log.Error($"start condition of {task.GetType().Name} of {player.country.localizedName}", error);
            return false;
        }
    }

    private void PerformRelocation(IPlayer player)
    {
        try
        {
            _unitsRelocationOrder.PerformPendingOrders();
        }
        catch (Exception error)
        {
            Log.Error($"relocation order of {player.country.localizedName}", error);
            _unitsRelocationOrder.CancelCurrentOrder();
            _commandsExecutor.CancelPendingCommands();
        }
    }

    private void PerformTask(IAiTask task, IPlayer player)
    {
        try
        {
            if (task.Perform(player, _memory))
                FinishTask(repeat: task.repeatTwice && !_memory.GetVariable(AiMemoryVariable.TaskRunTwice, defaultValue: false));
        }
        catch (Exception error)
        {
            Log.Error($"{task.GetType().Name} of {player.country.localizedName}", error);
            AbandonTask();
        }
    }

    private void FinishTask(bool repeat)
    {
        if (!repeat)
            _memory.SetVariable(AiMemoryVariable.CurrentTaskIndex,
                _memory.GetVariable(AiMemoryVariable.CurrentTaskIndex, defaultValue: 0) + 1);
        _memory.SetVariable(AiMemoryVariable.TaskRunning, false);
        _memory.SetVariable(AiMemoryVariable.TaskRunTwice, repeat);
    }

    /// <summary>A task that threw would throw again every frame with the input locked, so the turn continues without it.</summary>
    private void AbandonTask()
    {
        FinishTask(repeat: false);
        _memory.RemoveVariable(AiMemoryVariable.SourceProvinces);
        _memory.RemoveVariable(AiMemoryVariable.NavyActions);
        _commandsExecutor.CancelPendingCommands();
    }

    /// <summary>The next player may become active inside the last call, so everything is cleared before it.</summary>
    private void FinishTurn(IPlayer player)
    {
        _memory.Clear();
        _unitsRelocationOrder.Clear();
        _activePlayer = null;
        player.FinishMoves();
    }
}
