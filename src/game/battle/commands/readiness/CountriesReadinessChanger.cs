namespace MapRoom.Commands;

/// <summary>Applies all changes of readiness to the players.</summary>
public sealed class CountriesReadinessChanger : AsyncDataInitializer<IAssetsContainer>
{
    private const float FullReadiness = 100;

    private readonly IPlayersRepository _playersRepository;

    public CountriesReadinessChanger(
        IPlayersRepository playersRepository, IReadOnlyList<IReadinessChangeAction> readinessChangeActions)
    {
        _playersRepository = playersRepository;
        foreach (var action in readinessChangeActions)
            action.OnReadinessChanged += ChangeReadiness;
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var settings = assetsContainer.LoadAssetAsync<CountriesFatigueSettings>("configs/countries_fatigue_factors");
        yield return settings;
        var startReadiness = settings.Demand().factors.ToDictionary(country => country.countryId, country => country.startReadiness);
        foreach (var player in _playersRepository.All())
            player.readiness = startReadiness.GetValueOrDefault(player.country.id, FullReadiness);
    }

    private void ChangeReadiness(int countryId, float readiness)
    {
        if (_playersRepository.GetPlayerByCountryId(countryId) is { isDestroyed: false } player)
            player.readiness += readiness;
    }
}
