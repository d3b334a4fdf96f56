namespace MapRoom.Events;

/// <summary>
/// Decides which event the user meets. A chain goes on whenever its start event is drawn again; only the chain begun last
/// is remembered.
/// </summary>
public sealed class EventsActivateBattleTurnStartAction : ProbabilityDependentBattleTurnStartAction
{
    private const int Attempts = 4;
    private const int None = EventInfo.NoIndex;

    private readonly IEventsParametersCreator _eventsParametersCreator;
    private readonly OrderedDictionary<int, EventInChainParameters> _eventsChainsParameters = [];

    /// <summary>The start events that can still come, in the order of the content.</summary>
    private readonly List<EventInChainParameters> _startEvents = [];

    private EventGroupParameters[] _eventsGroupsParameters = [];
    private int _nextEventIndex = None;
    private int _startedChainsEventIndex = None;

    public EventsActivateBattleTurnStartAction(
        IRandom random, IEventsParametersCreator eventsParametersCreator, IEventsApplicator eventsApplicator) : base(random)
    {
        _eventsParametersCreator = eventsParametersCreator;
        eventsApplicator.OnEventApplied += SetNextEventIndex;
    }

    public override string progressChunkId => "events";

    protected override string configName => "configs/events_chances";

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        yield return base.LoadData(assetsContainer, battleConfig);
        var groups = assetsContainer.LoadAssetAsync<EventsGroupsConfig>("configs/events_groups");
        var chains = assetsContainer.LoadAssetAsync<EventsChainsConfig>("configs/events_chains");
        yield return groups;
        yield return chains;
        _eventsGroupsParameters = groups.Demand().GetGroupsFor(battleConfig);
        foreach (var parameters in chains.Demand().GetEventsFor(battleConfig))
            Add(parameters);
    }

    protected override bool CheckCustomConditions() =>
        (_eventsGroupsParameters.Length > 0 && _startEvents.Count > 0) || _nextEventIndex != None;

    protected override void Activate()
    {
        List<EventInChainParameters> untried = [.. _startEvents];
        for (var attempt = 0; attempt < Attempts && SelectEventsGroup(untried) is { } group; attempt++)
            if (TryActivateEvent(SelectStartEvent(untried, group)))
                return;
    }

    protected override void SaveCustomStateTo(BinaryWriter writer)
    {
        writer.Write(_startedChainsEventIndex);
        writer.Write(_nextEventIndex);
        var removed = _eventsChainsParameters.Values.Where(it => it.isStartEvent).Except(_startEvents);
        writer.WriteNumbers([.. removed.Select(it => it.uniqueIndex)]);
    }

    protected override void RestoreCustomStateFrom(BinaryReader reader)
    {
        _startedChainsEventIndex = ReadIndex(reader);
        _nextEventIndex = ReadIndex(reader);
        foreach (var index in reader.ReadNumbers())
            _startEvents.Remove(_eventsChainsParameters[index]);
    }

    private int ReadIndex(BinaryReader reader)
    {
        var index = reader.ReadInt32();
        return index == None || _eventsChainsParameters.ContainsKey(index)
            ? index
            : throw new InvalidDataException($"The saved chain stands at event {index}, which this country does not have");
    }

    private void Add(EventInChainParameters parameters)
    {
        if (!_eventsChainsParameters.TryAdd(parameters.uniqueIndex, parameters))
            throw new InvalidDataException($"configs/events_chains gives the index {parameters.uniqueIndex} to two events of one country");
        if (parameters.isStartEvent)
            _startEvents.Add(parameters);
    }

    /// <summary>By weight, among the groups that still have an event to try.</summary>
    private EventGroup? SelectEventsGroup(List<EventInChainParameters> untried)
    {
        var candidates = Array.FindAll(_eventsGroupsParameters, group => untried.Exists(it => it.group == group.eventGroup));
        if (candidates.Length == 0)
            return null;
        var draw = random.Between(0f, candidates.Sum(group => group.weight));
        var sum = 0f;
        foreach (var candidate in candidates)
        {
            sum += candidate.weight;
            if (draw < sum)
                return candidate.eventGroup;
        }
        return candidates[0].eventGroup;
    }

    private EventInChainParameters SelectStartEvent(List<EventInChainParameters> untried, EventGroup group)
    {
        var startEvent = random.TakeOut(untried.FindAll(it => it.group == group));
        untried.Remove(startEvent);
        return startEvent;
    }

    private bool TryActivateEvent(EventInChainParameters startEvent)
    {
        var isChainPending = startEvent.uniqueIndex == _startedChainsEventIndex && _nextEventIndex != None;
        var step = isChainPending ? _eventsChainsParameters[_nextEventIndex] : startEvent;
        if (step.isStartEvent && step.optionsNextEventIndexes.Any(next => next != None))
            _startedChainsEventIndex = _nextEventIndex = step.uniqueIndex; // first: an event without options is applied as it is created
        if (_eventsParametersCreator.CreateEvent(step.id, step.uniqueIndex, canBeRepeated: true, EventSubject.User))
            return true;
        if (step.uniqueIndex == _nextEventIndex)
            AdvanceChain(step.optionsNextEventIndexes[0]); // as if its first option had been chosen
        return false;
    }

    private void SetNextEventIndex(IEventInfo eventInfo, int optionNumber)
    {
        if (eventInfo.eventIndex == None)
            return;
        if (eventInfo.eventIndex == _nextEventIndex)
            AdvanceChain(_eventsChainsParameters[eventInfo.eventIndex].optionsNextEventIndexes[optionNumber]);
        else
            TryRemoveNonRepeatableEvent(eventInfo.eventIndex);
    }

    private void AdvanceChain(int nextEventIndex)
    {
        _nextEventIndex = nextEventIndex;
        if (nextEventIndex == None)
            TryRemoveNonRepeatableEvent(_startedChainsEventIndex);
    }

    private void TryRemoveNonRepeatableEvent(int eventIndex) =>
        _startEvents.RemoveAll(it => it.uniqueIndex == eventIndex && !it.isRepeatable);
}
