namespace MapRoom.World;

public sealed class PlayersRankCounter : BaseObject, IPlayersRankCounter
{
    private const float GegemonLead = 1.5f;
    private const float SubGegemonLead = 1.3f;

    private readonly OrderedDictionary<int, PlayerRankType> _ranksPerCountry = [];
    private readonly IPlayersRatingCounter _ratingCounter;
    private readonly IPlayersRepository _playersRepository;
    private readonly IStatisticsRatingsConfig _ratingsConfig;

    public PlayersRankCounter(
        IPlayersRatingCounter ratingCounter, IPlayersRepository playersRepository, IStatisticsRatingsConfig ratingsConfig)
    {
        (_ratingCounter, _playersRepository, _ratingsConfig) = (ratingCounter, playersRepository, ratingsConfig);
        ratingCounter.OnRatingsUpdated += UpdateRanks;
    }

    public PlayerRankType GetRankFor(int countryId) => _ranksPerCountry.GetValueOrDefault(countryId);

    public PlayerRankType GetRankFor(IPlayer player) => GetRankFor(player.country.id);

    public int GetGegemonId() => FindFirst(PlayerRankType.Gegemon);

    public int GetSubGegemonId() => FindFirst(PlayerRankType.SubGegemon);

    public IEnumerable<int> GetGreatCountriesIds() =>
        _ranksPerCountry.Where(static entry => entry.Value == PlayerRankType.GreatCountry).Select(static entry => entry.Key);

    private void UpdateRanks()
    {
        var places = new RatingPlaces();
        _ranksPerCountry.Clear();
        for (var i = 0; i < _playersRepository.playersTotal; i++)
        {
            var countryId = _playersRepository.GetPlayerAt(i).country.id;
            var rating = _ratingCounter.GetRatingFor(countryId);
            places.Add(countryId, rating);
            _ranksPerCountry[countryId] = rating >= _ratingsConfig.minRating ? PlayerRankType.GreatCountry : PlayerRankType.Common;
        }
        Raise(places.first, places.second.Rating * GegemonLead, PlayerRankType.Gegemon);
        Raise(places.second, places.thirdRating * SubGegemonLead, PlayerRankType.SubGegemon);
    }

    private void Raise((int CountryId, float Rating) place, float leastRating, PlayerRankType rank)
    {
        if (place.CountryId >= 0 && place.Rating >= _ratingsConfig.minRating && place.Rating >= leastRating)
            _ranksPerCountry[place.CountryId] = rank;
    }

    private int FindFirst(PlayerRankType rank)
    {
        foreach (var (countryId, countryRank) in _ranksPerCountry)
            if (countryRank == rank)
                return countryId;
        return -1;
    }
}
