using System.Text;
using MapRoom.Missions;

namespace MapRoom.ContentCheck;

/// <summary>One node of a mission's or special task's goals, and where it stands.</summary>
public sealed class Goal(TaskParameters node, Scenario scenario, bool isVictory, string place)
{
    private static readonly Dictionary<TaskType, Type> Kinds = new()
    {
        [TaskType.DestroyCountries] = typeof(DestroyCountriesTaskParameters),
        [TaskType.CaptureProvinces] = typeof(CaptureProvincesTaskParameters),
        [TaskType.OccupyProvinces] = typeof(OccupyProvincesParameters),
        [TaskType.HoldOut] = typeof(HoldOutParameters),
        [TaskType.DestroyDivisions] = typeof(DestroyDivisionsParameters),
        [TaskType.Research] = typeof(ResearchTaskParameters),
        [TaskType.IncreaseIncome] = typeof(IncreaseIncomeTaskParameters),
        [TaskType.DecreaseCountryProvinces] = typeof(DecreaseCountryProvincesParameters),
        [TaskType.CountriesLostProvinces] = typeof(CountryLostProvincesParameters),
        [TaskType.IncreaseMilitaryPower] = typeof(IncreaseMilitaryPowerTaskParameters),
        [TaskType.AccumulateResources] = typeof(AccumulateResourcesTaskParameters),
        [TaskType.HireReinforcements] = typeof(HireReinforcementsParameters),
        [TaskType.DiplomacyAction] = typeof(DiplomacyActionTaskParameters),
    };

    public TaskParameters Node => node;
    public Scenario Scenario => scenario;
    public bool IsVictory => isVictory;
    public string Place => place;

    public bool IsGroup => !Kinds.ContainsKey(Node.taskType);

    /// <summary>The record of the goal's kind. Unknown keys are errors here: the game would pass over them.</summary>
    public object Parameters => _parameters ??= Json.Parse(Encoding.UTF8.GetBytes(Node.parameters), $"{Place}, parameters", Kinds[Node.taskType]);
    private object? _parameters;

    /// <summary>All goals of all scenarios.</summary>
    public static IEnumerable<Goal> FindAll(Pack pack) => pack.Scenarios.SelectMany(scenario => OfMissions(scenario).Concat(OfSpecialTasks(scenario, pack)));

    private static IEnumerable<Goal> OfMissions(Scenario scenario) =>
        from country in scenario.Missions
        from mission in country.missions
        let place = $"configs/tasks.json: {scenario.Id}, country {country.countryId}, mission {mission.index}"
        from goal in Walk(mission.victoryTaskParameters, scenario, true, $"{place}, victory").Concat(Walk(mission.defeatTaskParameters, scenario, false, $"{place}, defeat"))
        select goal;

    private static IEnumerable<Goal> OfSpecialTasks(Scenario scenario, Pack pack) =>
        from list in pack.Get<SpecialTasksConfig>("configs/spec_tasks").tasks
        where list.scenarioId == scenario.Id
        from task in list.tasks.Index()
        from goal in Walk(task.Item.taskParameters, scenario, true, $"configs/spec_tasks.json: {scenario.Id}, country {list.countryId}, task {task.Index}")
        select goal;

    private static IEnumerable<Goal> Walk(FullTaskParameters tree, Scenario scenario, bool isVictory, string place) =>
        tree.subtasks.Prepend(tree.rootTask).Select(node => new Goal(node, scenario, isVictory, $"{place}, goal {node.id}"));
}
