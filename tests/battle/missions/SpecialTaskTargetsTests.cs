using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Scenarios change, and the targets of special tasks have to follow what each country has at its start.</summary>
public sealed class SpecialTaskTargetsTests
{
    private const double LeastRise = 1.05, GreatestRise = 1.13;

    [Fact]
    public void Income_and_military_power_are_to_rise_a_little_above_those_of_the_first_turn()
    {
        var lists = Json.Read<SpecialTasksConfig>(new ContentFolder(Folders.Content), "configs/spec_tasks").tasks;

        Assert.Empty(lists.SelectMany(FindFaults));
    }

    private static List<string> FindFaults(SpecialTasksList list)
    {
        using var battle = new EuropeBattle(list.countryId, seed: 1, list.scenarioId);
        var user = battle.Battle.userPlayer;
        var income = battle.Get<IPlayersTurnIncomeCounter>().GetTurnIncomeFor(user);
        var faults = new List<string>();
        foreach (var goal in list.tasks.Select(task => task.taskParameters.rootTask))
        {
            var (target, start) = goal.taskType switch
            {
                TaskType.IncreaseIncome => (Read<IncreaseIncomeTaskParameters>(goal).income, income),
                TaskType.IncreaseMilitaryPower => (Read<IncreaseMilitaryPowerTaskParameters>(goal).amount, user.army.GetTroopsPower()),
                _ => (0, 0f),
            };
            if (target < start * LeastRise || target > start * GreatestRise)
                faults.Add($"{list.scenarioId}, country {list.countryId}: {goal.taskType} to {target}, but it begins with {start}");
        }
        return faults;
    }

    private static T Read<T>(TaskParameters goal) => Json.Parse<T>(goal.parameters, "configs/spec_tasks");
}
