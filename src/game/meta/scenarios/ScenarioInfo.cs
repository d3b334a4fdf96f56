namespace MapRoom.Meta;

public sealed class ScenarioInfo(ScenarioParameters parameters, int index, Sprite? icon) : BaseObject, IScenarioInfo
{
    private readonly OrderedDictionary<int, ICountryMissionsInfo> _countriesList = [];

    public ScenarioParameters parameters { get; } = parameters;
    public int scenarioIndex => index;
    public string scenarioId => parameters.scenarioId;
    public string mapName => parameters.map;
    public string scenarioNameLoc => parameters.scenarioNameLoc;
    public string descLoc => parameters.descLoc;
    public int price => parameters.price;
    public Sprite? icon { get; } = icon;
    public DateTime date { get; } = ParseDate(parameters.date);
    public bool isAvailable => parameters.isAvailable;
    public bool isDiplomacyActive => parameters.isDiplomacyActive;
    public IReadOnlyCollection<ICountryMissionsInfo> countries => _countriesList.Values;
    public int maxUserResources => parameters.maxUserResources;
    public int maxUserTurnIncome => parameters.maxUserTurnIncome;

    public ICountryMissionsInfo GetCountryById(int countryId) => _countriesList[countryId];

    internal void Add(ICountryMissionsInfo country) => _countriesList.Add(country.id, country);

    internal void Clear() => _countriesList.Clear();

    /// <summary>Day, month and year with points between them.</summary>
    private static DateTime ParseDate(string date)
    {
        var parts = Array.ConvertAll(date.Split('.'), static part => int.Parse(part, CultureInfo.InvariantCulture));
        return new DateTime(parts[2], parts[1], parts[0]);
    }
}
