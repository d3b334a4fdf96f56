using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>
/// In how many wars the relation of each scripted event was there at some time within its turns. Events that are left to
/// chance on purpose don't count toward the sum.
/// </summary>
internal sealed class ScriptFigures(string scenario, bool showsEach) : WarFigures
{
    private const double MinChanceOfLikely = 0.8;

    private readonly DiplomacyEvent[] _events = ReadEvents(scenario);
    private readonly Dictionary<DiplomacyEvent, string> _names = [];
    private readonly HashSet<(int War, DiplomacyEvent Event)> _happened = [];
    private int _wars;

    public override void BeginWar(ComputerWar war)
    {
        _wars++;
        var relations = war.Get<ICountriesRelationsProvider>();
        foreach (var it in _events)
            _names[it] = $"{relations.GetCountryName(it.fromCountryId)}, {relations.GetCountryName(it.toCountryId)}: {it.newRelation}";
    }

    public override void EndTurn(ComputerWar war, int turn)
    {
        var relations = war.Get<ICountriesRelationsProvider>();
        foreach (var it in _events.Where(it => war.Battle.turnNumber >= it.minTurn && war.Battle.turnNumber <= it.maxTurn))
            if (relations.GetCountriesAlliancesRelations(it.fromCountryId, it.toCountryId, includeDestroyedCountries: false)
                == it.newRelation)
                _happened.Add((_wars, it));
    }

    public override IEnumerable<WarRow> GetRows()
    {
        var likely = _events.Where(it => 1 - Math.Pow(1 - it.probability, it.maxTurn - it.minTurn + 1) >= MinChanceOfLikely).ToList();
        if (likely.Count > 0)
            yield return WarRow.Between(
                "Likely scripted wars and alliances in their turns, %", 100.0 * likely.Average(Count) / _wars, least: 50, most: 100);
        foreach (var it in showsEach ? _events : [])
            yield return new WarRow($"{_names[it]} in turns {it.minTurn} to {it.maxTurn}", $"{Count(it)} of {_wars}");
    }

    private static DiplomacyEvent[] ReadEvents(string scenario)
    {
        var config = new JsonAssets(new ContentFolder(Folders.Content)).Read("configs/diplomacy_events", typeof(DiplomacyEventsConfig));
        return ((DiplomacyEventsConfig)config!).scenariosEvents.Single(entry => entry.scenario == scenario).diplomacyEvents;
    }

    private int Count(DiplomacyEvent it) => _happened.Count(happened => happened.Event == it);
}
