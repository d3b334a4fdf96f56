namespace MapRoom.ContentCheck;

/// <summary>
/// Do a country's offers deliver what each special task wants called up, within its turns? Each offer waits after a purchase.
/// </summary>
public sealed class SpecialTasksLeaveTimeToHire : IContentCheck
{
    private const string Address = "configs/spec_tasks";

    public void Run(Pack pack, Faults faults)
    {
        var wait = pack.Get<ReinforcementsParameters>(Offers.Address).maxReinforcementsCooldown;
        foreach (var list in pack.Get<SpecialTasksConfig>(Address).tasks)
            foreach (var scenario in pack.Scenarios.Where(scenario => scenario.Id == list.scenarioId))
                foreach (var (index, task) in list.tasks.Index())
                    Check(task, Offers.To(list.countryId, scenario, pack), wait,
                        faults.In(Address).At(list.scenarioId).At($"country {list.countryId}").At($"task {index}"));
    }

    /// <summary>What is bought in the last turn arrives too late.</summary>
    private static void Check(SpecialTaskParameters task, ReinforcementsSettings[] offers, int wait, Faults faults)
    {
        var goal = task.taskParameters.rootTask;
        if (goal.taskType != TaskType.HireReinforcements)
            return;
        var wanted = Json.Parse<HireReinforcementsParameters>(goal.parameters, Address);
        var purchases = 1 + (task.duration - 2) / wait;
        var units = offers.Where(offer => wanted.unitType?.Contains(offer.unitsType) ?? true).Sum(offer => offer.unitsAmount * purchases);
        faults.Expect(units >= wanted.amount, $"wants {wanted.amount} units in {task.duration} turns, but the offers deliver {units}");
    }
}
