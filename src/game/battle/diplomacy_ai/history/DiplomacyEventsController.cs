using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Lets the scenario's wars and alliances happen, each by chance within its turns. The user is only offered an alliance.</summary>
public sealed class DiplomacyEventsController(IRandom random, IBattle battle, ICountriesRelationsProvider relations)
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IBattleTurnStartAction, IAIDiplomacyOfferCreateAction, IBattleProgressChunk
{
    private static readonly MoveLog History = new("Scenario diplomacy event");

    private readonly List<DiplomacyEvent> _pendingEvents = [];
    private readonly List<DiplomacyEvent> _futureEvents = [];

    public event DiplomacyAIOfferCreated? OnOfferCreated;

    public string progressChunkId => "diplomacy_events";

    /// <summary>The events that open now are tried first, in the scenario's order.</summary>
    public void Perform()
    {
        _pendingEvents.AddRange(Enumerable.Reverse(TakeOpenedEvents()));
        for (var i = _pendingEvents.Count - 1; i >= 0; i--)
            if (IsExpired(_pendingEvents[i]) || IsCompleted(_pendingEvents[i]) || TryStartEvent(_pendingEvents[i]))
                _pendingEvents.RemoveAt(i);
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var config = assetsContainer.LoadAssetAsync<DiplomacyEventsConfig>("configs/diplomacy_events");
        yield return config;
        if (Array.Find(config.Demand().scenariosEvents, entry => entry.scenario == battleConfig.selectedScenarioId) is { } scenario)
            _futureEvents.AddRange(scenario.diplomacyEvents.Where(it => !IsWar(it) || it.fromCountryId != battleConfig.userCountryId));
    }

    public byte[] GetInternalProgressChunkState() =>
        SavedState.Write(writer => writer.WriteNumbers(_pendingEvents.ConvertAll(it => it.id)));

    /// <summary>The stored order is kept: it decides which event is tried first.</summary>
    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var ids = SavedState.Read(save).ReadNumbers();
        _pendingEvents.AddRange(
            TakeOpenedEvents().Where(it => !IsExpired(it) && ids.Contains(it.id)).OrderBy(it => Array.IndexOf(ids, it.id)));
    }

    private static bool IsWar(DiplomacyEvent it) => it.newRelation switch
    {
        CountriesRelations.Enemy => true,
        CountriesRelations.Ally => false,
        _ => throw new InvalidDataException($"Unknown relations type for diplomacy event: {it.newRelation}"),
    };

    private List<DiplomacyEvent> TakeOpenedEvents()
    {
        var opened = _futureEvents.FindAll(it => it.minTurn <= battle.turnNumber);
        _futureEvents.RemoveAll(opened.Contains);
        return opened;
    }

    private bool IsExpired(DiplomacyEvent it) => it.maxTurn < battle.turnNumber;

    private bool IsCompleted(DiplomacyEvent it)
    {
        if (relations.Between(it.fromCountryId, it.toCountryId) != it.newRelation)
            return false;
        History.Failed($"Countries {NamesOf(it)} are already in {it.newRelation} relations. "
            + "This diplomacy event will not be checked on the future turns.");
        return true;
    }

    private bool TryStartEvent(DiplomacyEvent it)
    {
        if (!Roll(it) || !IsValidateFor(it))
            return false;
        if (IsWar(it) || (it.fromCountryId != relations.userCountryId && it.toCountryId != relations.userCountryId))
            relations.ChangeRelations(it.fromCountryId, it.toCountryId, it.newRelation, RelationsQuestions.NoLimit);
        else
            OfferAlliance(it.fromCountryId == relations.userCountryId ? it.toCountryId : it.fromCountryId);
        return true;
    }

    private bool Roll(DiplomacyEvent it)
    {
        var roll = random.Between(0f, 1f);
        var figures = $"{(IsWar(it) ? "War" : "Alliance")} event from {Name(it.fromCountryId)} to {Name(it.toCountryId)}. "
            + $"Event probability: {it.probability}, random probability: {roll}.";
        if (roll > it.probability)
            return History.Failed("Random didn't work for " + figures);
        History.Write("Random succeed for " + figures);
        return true;
    }

    private bool IsValidateFor(DiplomacyEvent it)
    {
        var old = relations.Between(it.fromCountryId, it.toCountryId);
        if (old != CountriesRelations.Neutral && !(IsWar(it) && old is CountriesRelations.Truce or CountriesRelations.WaitingNeutral))
            return History.Failed($"Not valid. Cannot change relations between countries {NamesOf(it)} "
                + $"from {old} to {it.newRelation} without additional actions.");
        if (!IsWar(it) && !relations.IsAlone(it.fromCountryId) && !relations.IsAlone(it.toCountryId))
            return History.Failed($"Not valid. Cannot make countries {NamesOf(it)} allies "
                + $"because {DescribeMembership(it.fromCountryId)} and {DescribeMembership(it.toCountryId)}");
        return true;
    }

    private void OfferAlliance(int offeringId)
    {
        History.Succeeded($"User is participated in diplomacy event so country {Name(offeringId)} made Alliance offer for user.");
        OnOfferCreated?.Invoke(new DiplomacyAIOffer(CountriesRelations.Ally, offeringId, turns: 0));
    }

    private string DescribeMembership(int countryId) =>
        $"country {Name(countryId)} is already participated in alliance with index {relations.GetAllianceWith(countryId).index}";

    private string NamesOf(DiplomacyEvent it) => $"{Name(it.fromCountryId)} and {Name(it.toCountryId)}";

    private string Name(int countryId) => relations.GetCountryName(countryId);
}
