using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>How often events come to the user, and whether what they hold out for later comes in time.</summary>
internal sealed class EventFigures : WarFigures
{
    private const int Patience = 20;

    private readonly List<bool> _sequels = [], _delays = [], _uprisings = [];
    private List<Promise> _promises = [];
    private int _drawn, _given, _turns;

    public override void BeginWar(ComputerWar war)
    {
        _promises = [];
        var events = ReadEvents(war.Get<IBattleConfig>());
        var definitions = events.Values.ToDictionary(it => it.id, it => war.Get<ICommonEventsRepository>().GetEventInfo(it.id));
        if (definitions.Values.Any(IsUprising))
            _uprisings.Add(false);
        war.Get<IEventsApplicator>().OnEventApplied += (it, option) =>
        {
            _drawn += it.eventIndex >= 0 ? 1 : 0;
            _given += it.eventIndex < 0 ? 1 : 0;
            var definition = definitions[it.id];
            if (IsUprising(definition))
                _uprisings[^1] = true;
            var next = it.eventIndex < 0 ? -1 : events[it.eventIndex].optionsNextEventIndexes[option];
            if (next >= 0)
                _promises.Add(new(definitions[events[next].id].headerId, war.Battle.turnNumber, _sequels));
            else if ((option == 0 ? definition.effectsForOption1 : definition.effectsForOption2).Any(effect => effect.minDelay > 0))
                _promises.Add(new(definition.headerId, war.Battle.turnNumber, _delays));
        };
    }

    /// <summary>Both a sequel and a delayed effect are told in the news. A promise that the war's end cuts short counts for nothing.</summary>
    public override void EndTurn(ComputerWar war, int turn)
    {
        _turns += war.Battle.userPlayer.isDestroyed ? 0 : 1;
        var news = war.Get<IBattleNotificationsQueue>().GetPendingNotifications();
        foreach (var promise in _promises.ToArray())
        {
            var isKept = news.Any(it => it.headerId == promise.Header && it.notificationTurnNumber > promise.Turn);
            if (!isKept && turn <= promise.Turn + Patience)
                continue;
            promise.Outcomes.Add(isKept);
            _promises.Remove(promise);
        }
    }

    public override IEnumerable<WarRow> GetRows()
    {
        yield return WarRow.Between("Events drawn for the user in ten turns", 10.0 * _drawn / _turns, least: 1.5, most: 3);
        yield return new WarRow("Events given to help the user, in ten turns", $"{10.0 * _given / _turns:0.0}");
        if (_sequels.Count > 0)
            yield return WarRow.Share($"Chains of events that go on within {Patience} turns", _sequels, least: 7);
        if (_delays.Count > 0)
            yield return WarRow.Share($"Delayed effects of events that come within {Patience} turns", _delays, least: 10);
        if (_uprisings.Count > 0)
            yield return WarRow.Share("Wars with an uprising", _uprisings, least: 5);
    }

    private static Dictionary<int, EventInChainParameters> ReadEvents(IBattleConfig battle)
    {
        var config = new JsonAssets(new ContentFolder(Folders.Content)).Read("configs/events_chains", typeof(EventsChainsConfig));
        return ((EventsChainsConfig)config!).GetEventsFor(battle).ToDictionary(it => it.uniqueIndex);
    }

    private static bool IsUprising(IEventCommonInfo it) =>
        it.effectsForOption1.Any(effect => EventEffectKind.All[effect.effectType].effectClass == typeof(GuerrillaUprisingEffect));

    private sealed record Promise(string Header, int Turn, List<bool> Outcomes);
}
