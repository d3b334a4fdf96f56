namespace MapRoom.Commands;

/// <summary>Applies all changes of readiness to the players.</summary>
public sealed class CountriesReadinessChanger : AsyncDataInitializer<IAssetsContainer>
{
    private const float FullReadiness = 100;

    private readonly IPlayersRepository _playersRepository;
    private readonly BattleCommandsLog _log;

    public CountriesReadinessChanger(
        IPlayersRepository playersRepository, IReadOnlyList<IReadinessChangeAction> readinessChangeActions, BattleCommandsLog log)
    {
        _playersRepository = playersRepository;
        _log = log;
        foreach (var action in readinessChangeActions)
            action.OnReadinessChanged += ChangeReadiness;
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var settings = assetsContainer.LoadAssetAsync<CountriesFatigueSettings>("configs/countries_fatigue_factors");
        yield return settings;
        var startReadiness = settings.Demand().factors.ToDictionary(country => country.countryId, country => country.startReadiness);
        for (var i = 0; i < _playersRepository.playersTotal; i++)
            SetStartReadiness(_playersRepository.GetPlayerAt(i), startReadiness);
    }

    private static void SetStartReadiness(IPlayer player, Dictionary<int, float> startReadiness)
    {
        if (!startReadiness.TryGetValue(player.country.id, out var readiness))
        {
            Log.Line($"Country {player.country.id} is missing in configs/countries_fatigue_factors; its readiness starts at "
                + $"{FullReadiness} and stays.");
            readiness = FullReadiness;
        }
        player.readiness = readiness;
    }

    private void ChangeReadiness(int countryId, float readiness)
    {
        if (_playersRepository.GetPlayerByCountryId(countryId) is not { isDestroyed: false } player)
            return;
        _log.ReadinessChanges(player, readiness);
        player.readiness += readiness;
    }
}
