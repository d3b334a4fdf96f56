using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class DiplomacyAICalculator
    : AsyncDataInitializer<IAssetsContainer, IBattleConfig, IDiplomacyBonusesRepository>, IDiplomacyAICalculator, IBattleProgressChunk
{
    /// <summary>Equal enemies with a sympathy of 1 are sure to stop after so many turns.</summary>
    private const int TurnsOfWarUntilTruce = 10;

    private readonly List<int> _betrayedCountries = [];
    private readonly IRandom _random;
    private readonly ICountriesRelationsProvider _relations;
    private readonly IPlayersRankCounter _ranks;
    private readonly CountriesWeights _weights;
    private DiplomacyModifiersConfig _modifiers = null!;
    private Sympathies _sympathies = null!;
    private IDiplomacyBonusesProvider _userBonuses = null!;
    private float _valueForDecreasedSympathies;

    public DiplomacyAICalculator(
        IRandom random, IPlayersRatingCounter ratings, ICountriesRelationsProvider relations, IPlayersRankCounter ranks)
    {
        (_random, _relations, _ranks) = (random, relations, ranks);
        _weights = new CountriesWeights(ratings, relations);
        relations.OnCountryBetrayed += OnCountryBetrayed;
    }

    public int gegemonId => _ranks.GetGegemonId();

    public int subGegemonId => _ranks.GetSubGegemonId();

    public string progressChunkId => "betrayed_countries";

    public int GetRandomBetween(int min, int max) => _random.Between(min, max);

    public float GetRatingFor(int countryId) => _weights.GetRatingFor(countryId);

    public float GetAllianceRatingSumFor(int countryId) => _weights.GetAllianceRatingSumFor(countryId);

    public float GetAverageSympathy(IAlliance alliance, int countryId) => _sympathies.Average(alliance, countryId);

    public void DecreaseSympathyForPlayer(bool isLowered)
    {
        _sympathies.userPenalty = isLowered ? _valueForDecreasedSympathies : 0;
        if (isLowered)
            RelationsLog.Write("User containment system: Sympathies between user and all other countries "
                + $"decreased on {_valueForDecreasedSympathies} for current turn.");
    }

    public bool CalculateAcceptionFor(int aiCountryId, DiplomacyAction diplomacyAction)
    {
        // First, because reading a rating makes sure that the ranks exist.
        var chances = new ProposalChances(
            aiCountryId, _betrayedCountries.Contains(aiCountryId), _modifiers, _sympathies, _weights, _relations);
        if (diplomacyAction == DiplomacyAction.OfferAlliance && IsUsersRival(aiCountryId))
            return false;
        var possibility = chances.Of(diplomacyAction);
        if (possibility > 0 && IsUsersProposal(diplomacyAction))
            possibility = _userBonuses.GetChanceOfSuccessAction(possibility, diplomacyAction);
        return IsOfferAccepted(possibility);
    }

    public bool CheckAICountriesStartTruce(int countryId1, int countryId2, int warDuration)
    {
        var rating1 = GetRatingFor(countryId1);
        var rating2 = GetRatingFor(countryId2);
        var superiority = Math.Max(rating1, rating2) / Math.Min(rating1, rating2);
        return Happens(_sympathies.Between(countryId1, countryId2) * warDuration / (superiority * TurnsOfWarUntilTruce));
    }

    public bool CheckAICountriesStartPeace(int countryId1, int countryId2) => Happens(_sympathies.Between(countryId1, countryId2));

    public bool IsCountryBetrayedUser(int traitorId, int victimId) =>
        traitorId == _relations.userCountryId && _betrayedCountries.Contains(victimId);

    public bool IsCountryHasEnemyAtWar(int countryId) =>
        _relations.GetEnemiesOf(countryId).Exists(enemy => _relations.Between(countryId, enemy) == CountriesRelations.Enemy);

    public override IEnumerator LoadData(
        IAssetsContainer assetsContainer, IBattleConfig battleConfig, IDiplomacyBonusesRepository diplomacyBonusesRepository)
    {
        var modifiers = assetsContainer.LoadAssetAsync<DiplomacyModifiersConfig>("configs/diplomacy_modifiers");
        var sympathy = assetsContainer.LoadAssetAsync<CountriesSympathyConfig>(
            "configs/sympathy/" + battleConfig.selectedScenarioId.ToLowerInvariant());
        var constants = assetsContainer.LoadAssetAsync<DiplomacyConstantsConfig>(DiplomacyConstantsConfig.Address);
        yield return modifiers;
        yield return sympathy;
        yield return constants;
        _sympathies = new Sympathies(sympathy.Demand(), battleConfig.userCountryId);
        _valueForDecreasedSympathies = constants.Demand().decreasedSympathies;
        _modifiers = modifiers.Demand();
        _userBonuses = diplomacyBonusesRepository.GetProviderForCountry(battleConfig.userCountryId)!;
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_betrayedCountries.Count);
        foreach (var countryId in _betrayedCountries)
            writer.Write(countryId);
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        using var reader = SavedState.Read(save);
        _betrayedCountries.Clear();
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
            _betrayedCountries.Add(reader.ReadCountryId(_relations));
    }

    private static bool IsUsersProposal(DiplomacyAction action) => action is DiplomacyAction.OfferTruce or DiplomacyAction.OfferPeace
        or DiplomacyAction.OfferAlliance or DiplomacyAction.RequestResources or DiplomacyAction.RequestDivisions;

    private bool IsUsersRival(int aiCountryId)
    {
        var user = _ranks.GetRankFor(_relations.userCountryId);
        var ai = _ranks.GetRankFor(aiCountryId);
        var isRival = ai.IsRivalOf(user);
        if (isRival)
            RelationsLog.Write($"Calculations for alliance offer for country {_relations.GetCountryName(aiCountryId)}: "
                + $"User rank is {user}, ai player rank is {ai} so ai player will not accept this offer.");
        return isRival;
    }

    private bool IsOfferAccepted(float possibility)
    {
        var roll = _random.Between(0f, 1f);
        var accepted = possibility > 0 && possibility >= roll;
        RelationsLog.Write($"Result possibility {possibility}. Random: {roll}. Result: {(accepted ? "accepted" : "refused")}");
        return accepted;
    }

    private bool Happens(float possibility) => possibility > 0 && _random.Between(0f, 1f) <= possibility;

    private void OnCountryBetrayed(int traitorId, int victimId)
    {
        if (traitorId != _relations.userCountryId)
            return;
        _betrayedCountries.Add(victimId);
        RelationsLog.Write("User betrayed country " + _relations.GetCountryName(victimId));
    }
}
