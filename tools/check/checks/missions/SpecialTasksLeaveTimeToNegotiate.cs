namespace MapRoom.ContentCheck;

/// <summary>Can a player who has just spent his diplomacy points save up for the action that a special task wants?</summary>
public sealed class SpecialTasksLeaveTimeToNegotiate : IContentCheck
{
    private const string Address = "configs/spec_tasks";

    public void Run(Pack pack, Faults faults)
    {
        var prices = pack.Get<DiplomacyActionsConfig>("configs/diplomacy_actions").scenarioDiplomacyParameters
            .SelectMany(scenario => scenario.diplomacyActionsParameters, (scenario, row) => (scenario.scenarioId, row))
            .ToLookup(pair => (pair.scenarioId, pair.row.diplomacyAction), pair => pair.row.price);
        var incomes = pack.Get<DiplomacyPointsConfig>("configs/diplomacy_points").parameters
            .ToLookup(row => (row.scenarioId, row.countryId), row => row.pointsParameters.pointsPerTurn);
        foreach (var list in pack.Get<SpecialTasksConfig>(Address).tasks)
            foreach (var (index, task) in list.tasks.Index())
            {
                if (FindAction(task) is not { } action)
                    continue;
                var price = prices[(list.scenarioId, action)].FirstOrDefault();
                var points = task.duration * incomes[(list.scenarioId, list.countryId)].FirstOrDefault();
                faults.In(Address).At(list.scenarioId).At($"country {list.countryId}").At($"task {index}").Expect(
                    points >= price, $"{action} costs {price} diplomacy points, but {task.duration} turns bring {points}");
            }
    }

    private static DiplomacyAction? FindAction(SpecialTaskParameters task) =>
        task.taskParameters.rootTask is { taskType: TaskType.DiplomacyAction } goal
            ? Json.Parse<DiplomacyActionTaskParameters>(goal.parameters, Address).action
            : null;
}
