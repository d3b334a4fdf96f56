using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Bench;

/// <summary>Whether the wars resemble history, told by a few places. A place has fallen once anybody else has held it.</summary>
internal sealed class HistoryFigures(string scenario) : WarFigures
{
    private static readonly Milestone[] Milestones =
    [
        new("Europe1939", "Warsaw has fallen by turn 10", Poland, Turn: 10, Stands: false, Least: 8),
        new("Europe1939", "Germany holds Cologne and Frankfurt at turn 10", Germany, Turn: 10, Stands: true, Least: 8, Provinces: [51, 68]),
        new("Europe1939", "Paris has fallen by turn 30", France, Turn: 30, Stands: false, Least: null),
        new("Europe1939", "London stands at turn 30", UnitedKingdom, Turn: 30, Stands: true, Least: 8),
        new("Europe1939", "Berlin stands at turn 30", Germany, Turn: 30, Stands: true, Least: null),
        new("Europe1941", "Moscow is Soviet at turn 30", SovietUnion, Turn: 30, Stands: true, Least: 4, Most: 8),
        new("Europe1941", "Berlin stands at turn 30", Germany, Turn: 30, Stands: true, Least: null),
        new("Europe1944", "Berlin stands at turn 10", Germany, Turn: 10, Stands: true, Least: null),
        new("Europe1944", "Berlin has fallen by turn 40", Germany, Turn: 40, Stands: false, Least: 7),
    ];

    private readonly Dictionary<Milestone, List<bool>> _outcomes =
        Milestones.Where(milestone => milestone.Scenario == scenario).ToDictionary(milestone => milestone, _ => new List<bool>());
    private readonly HashSet<int> _conquered = [];

    public override void BeginWar(ComputerWar war)
    {
        _conquered.Clear();
        war.Battle.OnProvinceOwnerChanged += (_, _, province) => _conquered.Add(province);
    }

    public override void EndTurn(ComputerWar war, int turn)
    {
        foreach (var (milestone, outcomes) in _outcomes.Where(pair => pair.Key.Turn == turn))
        {
            var provinces = milestone.Provinces ?? [FindCapital(war, milestone.Country)];
            outcomes.Add(milestone.Stands
                ? Array.TrueForAll(provinces, id => war.Battle.GetProvinceOwnerId(id) == milestone.Country)
                : Array.Exists(provinces, _conquered.Contains));
        }
    }

    public override IEnumerable<WarRow> GetRows() =>
        _outcomes.Where(pair => pair.Value.Count > 0).Select(pair => ToRow(pair.Key, pair.Value));

    private static WarRow ToRow(Milestone milestone, List<bool> outcomes)
    {
        var row = WarRow.Share(milestone.Name, outcomes, milestone.Least ?? 0, milestone.Most);
        return milestone.Least == null ? row with { Wanted = "" } : row;
    }

    private static int FindCapital(ComputerWar war, int countryId)
    {
        foreach (var province in war.Get<IProvincesRepository>().All())
            if (province.isCapital && province.initialOwnerCountryId == countryId)
                return province.id;
        throw new InvalidOperationException($"Country {countryId} begins the war without a capital.");
    }

    /// <summary>The bounds are of ten wars; without them the row only informs. The provinces are the capital unless named.</summary>
    private sealed record Milestone(
        string Scenario, string Name, int Country, int Turn, bool Stands, int? Least, int Most = 10, int[]? Provinces = null);
}
