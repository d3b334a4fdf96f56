namespace MapRoom.Missions;

public sealed class TaskParser(
    IInterpreter interpreter, ICountriesRepository countriesRepository, IProvincesLocalizator provincesLocalizator,
    IUnitsLocalizator unitsLocalization)
    : BaseObject, ITaskParser
{
    public ITaskInfo ParseTask(FullTaskParameters task) => ParseTask(CreateNode(task.rootTask, task.subtasks, []));

    public ITaskInfo ParseTask(ITaskParameters task) => task.type switch
    {
        TaskType.AndTaskGroup => new AndTaskGroupInfo(task, this),
        TaskType.OrTaskGroup => new OrTaskGroupInfo(task, this),
        TaskType.DestroyCountries => new DestroyCountriesTaskInfo(task, countriesRepository),
        TaskType.CaptureProvinces => new CaptureProvincesTaskInfo(task, provincesLocalizator),
        TaskType.OccupyProvinces => new OccupyProvincesTaskInfo(task, provincesLocalizator),
        TaskType.HoldOut => new HoldOutTaskInfo(task, countriesRepository),
        TaskType.DestroyDivisions => new DestroyDivisionsTaskInfo(task, countriesRepository, unitsLocalization),
        TaskType.Research => new ResearchTaskInfo(task, interpreter),
        TaskType.IncreaseIncome => new IncreaseIncomeTaskInfo(task, interpreter),
        TaskType.DecreaseCountryProvinces => new DecreaseCountryProvincesTaskInfo(task, countriesRepository),
        TaskType.CountriesLostProvinces => new CountryLostProvincesTaskInfo(task, countriesRepository, provincesLocalizator),
        TaskType.IncreaseMilitaryPower => new IncreaseMilitaryPowerTaskInfo(task, interpreter),
        TaskType.AccumulateResources => new AccumulateResourcesTaskInfo(task, interpreter),
        TaskType.HireReinforcements => new HireReinforcementsTaskInfo(task, unitsLocalization),
        TaskType.DiplomacyAction => new DiplomacyActionTaskInfo(task, countriesRepository),
        _ => throw new InvalidDataException($"Cannot create task info for task with type: {task.type}"),
    };

    /// <summary>The path holds the ids of the node's ancestors, to detect cycles.</summary>
    private TaskRawParameters CreateNode(TaskParameters node, TaskParameters[] subtasks, int[] path)
    {
        var children = Array.ConvertAll(node.subTasks, id =>
        {
            if (path.Contains(id))
                throw new InvalidDataException($"Goal {id} ({node.descriptionId}) contains itself");
            var child = Array.Find(subtasks, subtask => subtask.id == id)
                ?? throw new InvalidDataException($"{node.descriptionId} names the goal {id}, which is not among its mission's subtasks");
            return CreateNode(child, subtasks, [.. path, id]);
        });
        return new TaskRawParameters(node, children, interpreter);
    }
}
