namespace MapRoom.ContentCheck;

/// <summary>Finds the goals of all missions and special tasks.</summary>
internal static class GoalFinder
{
    private const string Missions = "configs/tasks", SpecialTasks = "configs/spec_tasks";

    public static IEnumerable<Goal> Find(Pack pack) =>
        pack.Scenarios.SelectMany(scenario => OfMissions(scenario).Concat(OfSpecialTasks(scenario, pack)));

    public static IEnumerable<Goal> OfMission(Scenario scenario, int countryId, MissionParameters mission)
    {
        var place = $"{scenario.Id}, country {countryId}, mission {mission.index}";
        return Walk(mission.victoryTaskParameters, scenario, isVictory: true, Missions, $"{place}, victory")
            .Concat(Walk(mission.defeatTaskParameters, scenario, isVictory: false, Missions, $"{place}, defeat"));
    }

    private static IEnumerable<Goal> OfMissions(Scenario scenario) =>
        from country in scenario.Missions
        from mission in country.missions
        from goal in OfMission(scenario, country.countryId, mission)
        select goal;

    private static IEnumerable<Goal> OfSpecialTasks(Scenario scenario, Pack pack) =>
        from list in pack.Get<SpecialTasksConfig>(SpecialTasks).tasks
        where list.scenarioId == scenario.Id
        from task in list.tasks.Index()
        let place = $"{scenario.Id}, country {list.countryId}, task {task.Index}"
        from goal in Walk(task.Item.taskParameters, scenario, isVictory: true, SpecialTasks, place)
        select goal;

    private static IEnumerable<Goal> Walk(FullTaskParameters tree, Scenario scenario, bool isVictory, string address, string place) =>
        tree.subtasks.Prepend(tree.rootTask).Select(node => new Goal(node, scenario, isVictory, address, $"{place}, goal {node.id}"));
}
