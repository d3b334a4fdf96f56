using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>
/// How many orders each task and each action of the fleets gives; a purchase is an order too. The marches that a task queues
/// are made before the next task's step, so they count for it.
/// </summary>
internal sealed class OrderFigures : WarFigures
{
    private static readonly string[] GiveNoOrders = [nameof(RestTask), nameof(NavyTask), nameof(SkipMoveAiNavyAction)];

    private readonly SortedDictionary<string, int> _orders = new(StringComparer.Ordinal);

    /// <summary>The class of the task or fleet action that gives the orders now.</summary>
    public string? Acting { get; private set; }

    public override void BeginWar(ComputerWar war)
    {
        war.Battle.OnCurrentPlayerChanged += () => Acting = null;
        war.Get<IBattleCommandsQueue>().OnCommandAdded += _ => Count();
        war.Get<IAiPlayersPaidEntitiesRepository>().OnReinforcementsPaid += (_, _) => Count();
        var presets = Enumerable.Range(0, war.Players.playersTotalWithGuerrilla).Select(i => war.Players.GetPlayerAt(i).behaviorPreset);
        var fleets = new HashSet<string>();
        foreach (var preset in presets.Distinct())
        {
            WatchTasks((IList<IAiTask>)war.Get<IAiTasksRepository>().GetPlayerTasks(preset));
            fleets.UnionWith(war.Get<IAiBehaviorPresetsConfig>().GetTasksOrder(preset)
                .Where(task => task.taskType == nameof(NavyTask)).Select(task => task.taskParameters));
        }
        foreach (var fleet in fleets)
            WatchActions(fleet, war);
    }

    public override IEnumerable<WarRow> GetRows() => _orders.Where(pair => !GiveNoOrders.Contains(pair.Key))
        .Select(pair => new WarRow($"Orders of {pair.Key}", $"{pair.Value}", "some", pair.Value > 0));

    private void Count()
    {
        if (Acting != null)
            _orders[Acting]++;
    }

    private void WatchTasks(IList<IAiTask> tasks)
    {
        for (var i = 0; i < tasks.Count; i++)
            tasks[i] = new WatchedTask(tasks[i], Enrol(tasks[i].GetType().Name));
    }

    private void WatchActions(string fleetPreset, ComputerWar war)
    {
        var actions = (IList<IAiNavyAction>)war.Get<IAiNavyActionsRepository>().GetActionsForPreset(fleetPreset);
        var settings = war.Get<IAiNavyActionsPresetsConfig>().GetActionsListBy(fleetPreset);
        for (var i = 0; i < actions.Count; i++)
            actions[i] = new WatchedAction(actions[i], Enrol(settings[i].actionType));
    }

    /// <summary>Opens a row, and returns what makes the following orders count for it.</summary>
    private Action Enrol(string name)
    {
        _orders.TryAdd(name, 0);
        return () => Acting = name;
    }

    private sealed class WatchedTask(IAiTask task, Action beginStep) : IAiTask
    {
        public bool repeatTwice => task.repeatTwice;

        public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => task.ExecutionConditionSatisfiedFor(player, memory);

        public void AddConfig(string presetName, string parameters) => task.AddConfig(presetName, parameters);

        public bool Perform(IPlayer player, IAiMemory memory)
        {
            beginStep();
            return task.Perform(player, memory);
        }
    }

    private sealed class WatchedAction(IAiNavyAction action, Action beginStep) : IAiNavyAction
    {
        public int selectionProbability => action.selectionProbability;

        public bool Perform(IProvince navyTroopsProvince, IPlayer player, IAiMemory memory)
        {
            beginStep();
            return action.Perform(navyTroopsProvince, player, memory);
        }
    }
}
