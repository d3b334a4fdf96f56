namespace MapRoom.ContentCheck;

/// <summary>One node of a mission's or special task's goals.</summary>
/// <param name="node">The node as the file holds it.</param>
/// <param name="scenario">The scenario in which it is to be reached.</param>
/// <param name="isVictory">Whether it leads to victory, not to defeat.</param>
/// <param name="address">The file in which it stands.</param>
/// <param name="place">Its place there.</param>
public sealed class Goal(TaskParameters node, Scenario scenario, bool isVictory, string address, string place)
{
    public static readonly TaskType[] Groups = [TaskType.AndTaskGroup, TaskType.OrTaskGroup];

    /// <summary>The parameters of each kind, and the places in its texts that it fills.</summary>
    private static readonly Dictionary<TaskType, (Type Parameters, string Places)> Kinds = new()
    {
        [TaskType.DestroyCountries] = (typeof(DestroyCountriesTaskParameters),
            "countries countries_amount amount countries_counter amount_counter"),
        [TaskType.CaptureProvinces] = (typeof(CaptureProvincesTaskParameters),
            "provinces provinces_amount amount provinces_counter amount_counter"),
        [TaskType.OccupyProvinces] = (typeof(OccupyProvincesParameters), "provinces turns counter"),
        [TaskType.HoldOut] = (typeof(HoldOutParameters), "country turns counter turns_after"),
        [TaskType.DestroyDivisions] = (typeof(DestroyDivisionsParameters), "country type amount counter"),
        [TaskType.Research] = (typeof(ResearchTaskParameters), "tree research amount counter"),
        [TaskType.IncreaseIncome] = (typeof(IncreaseIncomeTaskParameters), "income counter"),
        [TaskType.DecreaseCountryProvinces] = (typeof(DecreaseCountryProvincesParameters), "country amount counter"),
        [TaskType.CountriesLostProvinces] = (typeof(CountryLostProvincesParameters), "country provinces counter provinces_left"),
        [TaskType.IncreaseMilitaryPower] = (typeof(IncreaseMilitaryPowerTaskParameters), "amount counter"),
        [TaskType.AccumulateResources] = (typeof(AccumulateResourcesTaskParameters), "amount counter"),
        [TaskType.HireReinforcements] = (typeof(HireReinforcementsParameters), "type amount counter"),
        [TaskType.DiplomacyAction] = (typeof(DiplomacyActionTaskParameters), "country"),
    };

    private object? _parameters;

    public TaskParameters Node => node;
    public Scenario Scenario => scenario;
    public bool IsVictory => isVictory;
    public bool IsGroup => Groups.Contains(node.taskType);
    public string[] Places => Kind.Places.Split(' ');

    /// <summary>The goal's parsed parameters. Unknown keys are errors here, because the game would silently ignore them.</summary>
    public object Parameters => _parameters ??=
        Json.Parse(node.parameters, $"{address}.json: {place}, parameters", Kind.Parameters);

    private (Type Parameters, string Places) Kind => Kinds.TryGetValue(node.taskType, out var kind)
        ? kind
        : throw new InvalidDataException($"{address}.json: {place}: {node.taskType} is missing in tools/check/Goal.cs");

    public Faults FaultsIn(Faults faults) => faults.In(address).At(place);
}
