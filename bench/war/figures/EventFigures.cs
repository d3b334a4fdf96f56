using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>How often events come to the user, and whether what they hold out for later comes in time.</summary>
internal sealed class EventFigures : WarFigures
{
    private const int Patience = 20;

    private readonly List<Promise> _promises = [];
    private readonly List<bool> _uprisings = [];
    private int _wars, _drawn, _given, _turns;

    public override void BeginWar(ComputerWar war)
    {
        _wars++;
        var events = ReadEvents(war.Get<IBattleConfig>());
        var definitions = events.Values.ToDictionary(it => it.id, it => war.Get<ICommonEventsRepository>().GetEventInfo(it.id));
        if (definitions.Values.Any(IsUprising))
            _uprisings.Add(false);
        war.Get<IEventsApplicator>().OnEventApplied += (applied, option) =>
        {
            var it = definitions[applied.id];
            if (IsUprising(it))
                _uprisings[^1] = true;
            var isDrawn = applied.eventIndex >= 0;
            (_drawn, _given) = isDrawn ? (_drawn + 1, _given) : (_drawn, _given + 1);
            var sequel = isDrawn ? events[applied.eventIndex].optionsNextEventIndexes[option] : -1;
            if (sequel >= 0)
                _promises.Add(new(_wars, war.Battle.turnNumber, definitions[events[sequel].id].headerId, isSequel: true));
            else if ((option == 0 ? it.effectsForOption1 : it.effectsForOption2).Any(effect => effect.minDelay > 0))
                _promises.Add(new(_wars, war.Battle.turnNumber, it.headerId, isSequel: false));
        };
    }

    /// <summary>The news tell of a sequel and of a delayed effect. A promise counts only if the war outlasts its time.</summary>
    public override void EndTurn(ComputerWar war, int turn)
    {
        if (war.Battle.userPlayer.isDestroyed)
            return;
        _turns++;
        var news = war.Get<IBattleNotificationsQueue>().GetPendingNotifications();
        foreach (var promise in _promises.Where(it => it.War == _wars && turn <= it.Turn + Patience))
        {
            promise.IsKept |= news.Any(it => it.headerId == promise.Header && it.notificationTurnNumber > promise.Turn);
            promise.IsJudged = turn == promise.Turn + Patience;
        }
    }

    public override IEnumerable<WarRow> GetRows()
    {
        yield return WarRow.Between("Events drawn for the user in ten turns", 10.0 * _drawn / _turns, least: 1.5, most: 3);
        yield return new WarRow("Events given to help the user, in ten turns", $"{10.0 * _given / _turns:0.0}");
        var judged = _promises.Where(it => it.IsJudged).ToLookup(it => it.IsSequel, it => it.IsKept);
        if (judged.Contains(true))
            yield return WarRow.Share($"Chains of events that go on within {Patience} turns", [.. judged[true]], least: 7);
        if (judged.Contains(false))
            yield return WarRow.Share($"Delayed effects of events that come within {Patience} turns", [.. judged[false]], least: 10);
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

    private sealed class Promise(int war, int turn, string header, bool isSequel)
    {
        public int War => war;

        public int Turn => turn;

        /// <summary>The title of the news that keep it.</summary>
        public string Header => header;

        public bool IsSequel => isSequel;

        public bool IsKept { get; set; }

        public bool IsJudged { get; set; }
    }
}
