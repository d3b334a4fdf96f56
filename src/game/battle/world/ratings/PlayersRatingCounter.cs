namespace MapRoom.World;

public sealed class PlayersRatingCounter(
    IStatisticsFactorsConfig factors, IPlayersTurnIncomeCounter incomeCounter, IPlayersScienceLevelCounter scienceLevelCounter,
    IPlayersRepository playersRepository) : BaseObject, IPlayersRatingCounter
{
    private readonly OrderedDictionary<int, float> _ratings = [];

    public event PlayersRatingsUpdated? OnRatingsUpdated;

    public float GetRatingFor(int countryId)
    {
        CalculateMissingRatings();
        return _ratings.GetValueOrDefault(countryId);
    }

    public int GetFirstRatingCountryId()
    {
        CalculateMissingRatings();
        var firstId = -1;
        var highest = -1f;
        foreach (var (countryId, rating) in _ratings)
            if (rating > highest)
            {
                firstId = countryId;
                highest = rating;
            }
        return firstId;
    }

    public int GetResourcesIncomeFor(int countryId) => incomeCounter.GetTurnIncomeFor(playersRepository.GetPlayerByCountryId(countryId)!);

    public float GetMillitaryPowerFor(int countryId) => playersRepository.GetPlayerByCountryId(countryId)!.army.GetTroopsPower();

    public void CalculateRatings()
    {
        _ratings.Clear();
        for (var i = 0; i < playersRepository.playersTotal; i++)
        {
            var player = playersRepository.GetPlayerAt(i);
            _ratings[player.country.id] = Calculate(player);
        }
        OnRatingsUpdated?.Invoke();
    }

    private void CalculateMissingRatings()
    {
        if (_ratings.Count == 0)
            CalculateRatings();
    }

    private float Calculate(IPlayer player) =>
        player.army.GetTroopsPower() * factors.militaryPowerFactor
        + player.availableResources * factors.availableResourcesFactor
        + incomeCounter.GetTurnIncomeFor(player) * factors.countryIncomeFactor
        + scienceLevelCounter.GetScienceLevelFor(player) * factors.scienceLevelFactor
        + player.provincesTotal * factors.provincesTotalFactor;
}
