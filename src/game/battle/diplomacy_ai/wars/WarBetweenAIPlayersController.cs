using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Ends wars between computer players, pair by pair: first by a truce, and when that runs out perhaps by peace.</summary>
public sealed class WarBetweenAIPlayersController
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig>, IBattleTurnStartAction, IBattleProgressChunk
{
    private const int BytesOfWar = 4 * sizeof(int);

    private readonly List<IAIWar> _activeWars = [];
    private readonly IBattle _battle;
    private readonly IDiplomacyAICalculator _aiCalculator;
    private readonly IDiplomacyActionsDurationsProvider _durations;
    private readonly ICountriesRelationsProvider _relations;

    public WarBetweenAIPlayersController(IBattle battle, IDiplomacyAICalculator aiCalculator, IDiplomacyActionsDurationsProvider durations,
        ICountriesRelationsProvider relations, ITruceExpirationAction truces)
    {
        _battle = battle;
        _aiCalculator = aiCalculator;
        _durations = durations;
        _relations = relations;
        relations.OnWarStarted += WarStarted;
        relations.OnCountryBetrayed += Register;
        relations.OnCountryPlansToJoinAlliance += CountryJoinedAlliance;
        relations.OnCountryDestroyed += CountryDestroyed;
        truces.OnTruceExpired += TruceExpired;
    }

    public string progressChunkId => "ai_wars";

    public void Perform()
    {
        var pause = _durations.GetBlockDurationFor(CountriesRelations.Truce);
        for (var i = _activeWars.Count - 1; i >= 0; i--)
            if (_battle.turnNumber - _activeWars[i].lastTurnChecked >= pause && TryToEnd(_activeWars[i]))
                _activeWars.RemoveAt(i);
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IBattleConfig battleConfig)
    {
        var address = "configs/relations/" + battleConfig.selectedScenarioId.ToLowerInvariant();
        var asset = assetsContainer.LoadAssetAsync<StartCountriesRelationsConfig>(address);
        yield return asset;
        var start = asset.Demand();
        foreach (var war in start.wars)
            WarStarted(start.alliances[war.alliace1Index].participants[0], start.alliances[war.alliace2Index].participants[0]);
        foreach (var truce in start.truces)
            _activeWars.RemoveAll(war => Involves(war, truce.country1Id) && Involves(war, truce.country2Id));
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_activeWars.Count);
        foreach (var war in _activeWars)
        {
            writer.Write(war.countryId1);
            writer.Write(war.countryId2);
            writer.Write(war.warStartedTurn);
            writer.Write(war.lastTurnChecked);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        using var reader = SavedState.Read(save);
        _activeWars.Clear();
        for (var left = reader.ReadCount(BytesOfWar); left > 0; left--)
            _activeWars.Add(ReadWar(reader));
    }

    private static bool Involves(IAIWar war, int countryId) => war.countryId1 == countryId || war.countryId2 == countryId;

    private AIWar ReadWar(BinaryReader reader)
    {
        var countryId1 = reader.ReadCountryId(_relations);
        var countryId2 = reader.ReadCountryId(_relations);
        return countryId1 != countryId2
            ? new AIWar(countryId1, countryId2, reader.ReadInt32()) { lastTurnChecked = reader.ReadInt32() }
            : throw new InvalidDataException($"Country {countryId1} is at war with itself");
    }

    /// <summary>An entry outlives a war that others have ended, and a pair may be listed twice: only enemies get a truce.</summary>
    private bool TryToEnd(IAIWar war)
    {
        war.lastTurnChecked = _battle.turnNumber;
        if (!_aiCalculator.CheckAICountriesStartTruce(war.countryId1, war.countryId2, _battle.turnNumber - war.warStartedTurn))
            return false;
        if (_relations.Between(war.countryId1, war.countryId2) == CountriesRelations.Enemy)
            _relations.ChangeRelations(war.countryId1, war.countryId2, CountriesRelations.Truce, _durations.GetRandomTruceDuration());
        return true;
    }

    private void WarStarted(int aggressorId, int victimId) =>
        Register(_relations.GetAllianceWith(aggressorId), _relations.GetAllianceWith(victimId));

    /// <summary>The two alliances are still apart here, so the wars that each inherits from the other can be told.</summary>
    private void CountryJoinedAlliance(int oldMemberId, int newMemberId)
    {
        var host = _relations.GetAllianceWith(oldMemberId);
        var newcomer = _relations.GetAllianceWith(newMemberId);
        RegisterInheritedWars(heir: newcomer, host);
        RegisterInheritedWars(heir: host, newcomer);
    }

    private void RegisterInheritedWars(IAlliance heir, IAlliance partner)
    {
        foreach (var enemy in partner.allianceEnemies)
            if (!heir.IsInWarWith(enemy))
                Register(heir, enemy);
    }

    private void CountryDestroyed(int countryId) => _activeWars.RemoveAll(war => Involves(war, countryId));

    private void TruceExpired(int countryId1, int countryId2)
    {
        if (CanMakePeace(countryId1, countryId2) && _aiCalculator.CheckAICountriesStartPeace(countryId1, countryId2))
            _relations.ChangeRelations(countryId1, countryId2, CountriesRelations.Neutral, RelationsQuestions.NoLimit);
        else
            Register(countryId1, countryId2);
    }

    /// <summary>Peace binds whole alliances, and nobody makes it in the user's name.</summary>
    private bool CanMakePeace(int countryId1, int countryId2) => !IsOnUsersSide(countryId1) && !IsOnUsersSide(countryId2)
        && (IsAloneInTruceWithAllies(countryId1, countryId2) || IsAloneInTruceWithAllies(countryId2, countryId1));

    private bool IsOnUsersSide(int countryId) => _relations.GetAllianceWith(countryId).Contains(_relations.userCountryId);

    private bool IsAloneInTruceWithAllies(int countryId, int enemyId) =>
        _relations.IsAlone(countryId)
            && _relations.GetAlliesOf(enemyId).TrueForAll(_relations.GetCountryDiplomacy(countryId).IsInTruceWith);

    private void Register(IAlliance side1, IAlliance side2)
    {
        foreach (var member1 in side1.allianceParticipants)
            foreach (var member2 in side2.allianceParticipants)
                Register(member1, member2);
    }

    private void Register(int countryId1, int countryId2)
    {
        if (countryId1 != _relations.userCountryId && countryId2 != _relations.userCountryId)
            _activeWars.Add(new AIWar(countryId1, countryId2, _battle.turnNumber));
    }

    private sealed record AIWar(int countryId1, int countryId2, int warStartedTurn) : IAIWar
    {
        public int lastTurnChecked { get; set; } = warStartedTurn;
    }
}
