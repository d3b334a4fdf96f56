using MapRoom.Tests.Kit;
using static MapRoom.Diplomacy.CountriesRelations;

namespace MapRoom.Bench;

/// <summary>How many of the user's enemies would agree to a truce, by how their war goes.</summary>
internal sealed class TruceFigures : WarFigures
{
    private const int TurnsBetweenQuestions = 4;

    /// <summary>A country that holds less of the land that it began with is beaten.</summary>
    private const double LandOfBeaten = 0.6;

    private readonly Dictionary<Fortune, List<bool>> _answers = Enum.GetValues<Fortune>().ToDictionary(it => it, _ => new List<bool>());
    private readonly Dictionary<int, int> _landAtFirst = [];
    private readonly HashSet<int> _attackers = [];

    private enum Fortune
    {
        Undecided,
        Attacker,
        Winning,
        Beaten,
    }

    public override void BeginWar(ComputerWar war)
    {
        _landAtFirst.Clear();
        _attackers.Clear();
        var relations = war.Get<ICountriesRelationsProvider>();
        foreach (var country in relations.allCountriesDiplomacies)
            _landAtFirst[country.countryId] = CountLand(war, country.countryId);
        relations.OnWarStarted += (attackerId, victimId) =>
        {
            if (relations.GetAllianceWith(victimId).Contains(relations.userCountryId))
                _attackers.UnionWith(relations.GetAllianceWith(attackerId).allianceParticipants);
        };
    }

    public override void EndTurn(ComputerWar war, int turn)
    {
        var relations = war.Get<ICountriesRelationsProvider>();
        war.Get<IDiplomacyModel>().UpdatePlayersRatings(); // as the window does when it opens
        foreach (var enemyId in relations.allCountriesDiplomacies.Select(country => country.countryId).ToList())
            if ((turn % TurnsBetweenQuestions == 0 || _attackers.Contains(enemyId)) && GetRelation(relations, enemyId) == Enemy)
                _answers[Judge(war, enemyId)].Add(Agrees(war, enemyId));
        _attackers.Clear();
    }

    public override IEnumerable<WarRow> GetRows() =>
    [
        Describe("Attackers who agree to a truce on the day of their attack, %", Fortune.Attacker, least: 0, most: 20),
        Describe("Winning enemies who agree to a truce, %", Fortune.Winning, least: 0, most: 30),
        Describe("Beaten enemies who agree to a truce, %", Fortune.Beaten, least: 35, most: 100),
        Describe("Other enemies who agree to a truce, %", Fortune.Undecided) with { Wanted = "" },
    ];

    private static bool Agrees(ComputerWar war, int enemyId) =>
        !war.Get<IDiplomacyBlocksProvider>().IsOfferBlocked(war.Battle.userPlayer.country.id, enemyId, CountriesRelations.Truce)
        && war.Get<IDiplomacyAICalculator>().CalculateAcceptionFor(enemyId, DiplomacyAction.OfferTruce);

    private static CountriesRelations GetRelation(ICountriesRelationsProvider relations, int countryId) =>
        relations.GetCountriesRelations(relations.userCountryId, countryId, includeDestroyedCountries: false);

    private static int CountLand(ComputerWar war, int countryId) =>
        war.Battle.GetPlayer(countryId)!.GetAllProvinces(LandProvincesFilter.FILTER_ID).Count;

    private Fortune Judge(ComputerWar war, int enemyId)
    {
        if (_attackers.Contains(enemyId))
            return Fortune.Attacker;
        var share = ShareOfLand(war, enemyId);
        if (share < LandOfBeaten)
            return Fortune.Beaten;
        return share >= 1 && ShareOfLand(war, war.Battle.userPlayer.country.id) < 1 ? Fortune.Winning : Fortune.Undecided;
    }

    private double ShareOfLand(ComputerWar war, int countryId) => CountLand(war, countryId) / (double)_landAtFirst[countryId];

    private WarRow Describe(string name, Fortune fortune, double least = 0, double most = 100) =>
        _answers[fortune] is { Count: > 0 } answers
            ? WarRow.Between(name, 100.0 * answers.Count(agrees => agrees) / answers.Count, least, most)
            : new WarRow(name, "none asked");
}
