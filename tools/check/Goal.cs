
namespace MapRoom.ContentCheck;

/// <summary>One node of a mission's or special task's goals.</summary>
/// <param name="node">The node as the file holds it.</param>
/// <param name="scenario">The scenario in which it is to be reached.</param>
/// <param name="isVictory">Whether it leads to victory, not to defeat.</param>
/// <param name="address">The file in which it stands.</param>
/// <param name="place">Its place there.</param>
public sealed class Goal(TaskParameters node, Scenario scenario, bool isVictory, string address, string place)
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

    private object? _parameters;

    public TaskParameters Node => node;
    public Scenario Scenario => scenario;
    public bool IsVictory => isVictory;
    public bool IsGroup => !Kinds.ContainsKey(node.taskType);

    /// <summary>The goal's parsed parameters. Unknown keys are errors here, because the game would silently ignore them.</summary>
    public object Parameters => _parameters ??=
        Json.Parse(node.parameters, $"{address}.json: {place}, parameters", Kinds[node.taskType]);

    public Faults FaultsIn(Faults faults) => faults.In(address).At(place);
}
