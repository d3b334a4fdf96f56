using MapRoom.Playback;

namespace MapRoom.Commands;

public sealed class FatigueFactorsRepository(
    IReadinessBonusesRepository bonusesRepository, IGameplayNotificationsRepository notificationsRepository)
    : AsyncDataInitializer<IAssetsContainer>, IFatigueFactorsRepository
{
    private readonly Dictionary<ReadinessChangeAction, float> _actionsFactors = [];
    private readonly Dictionary<int, float> _countriesFactors = [];
    private readonly Dictionary<(int countryId, ReadinessChangeAction action), float> _overrideFactors = [];

    public int minParticipantsInImportantVictory => victory.minParticipants;

    public int minDeathsInImportantVictory => victory.minDeaths;

    public int minParticipantsInImportantDefeat => defeat.minParticipants;

    public int minDeathsInImportantDefeat => defeat.minDeaths;

    private IGameplayNotificationInfo victory => notificationsRepository.GetInfoFor(GameplayNotificationType.UserImportantVictory);

    private IGameplayNotificationInfo defeat => notificationsRepository.GetInfoFor(GameplayNotificationType.UserImportantDefeat);

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var actions = assetsContainer.LoadAssetAsync<FatigueValuesSettings>("configs/fatigue_factors");
        yield return actions;
        foreach (var action in actions.Demand().actionsFactors)
            _actionsFactors.Add(action.readinessChangeAction, action.factor);

        var countries = assetsContainer.LoadAssetAsync<CountriesFatigueSettings>("configs/countries_fatigue_factors");
        yield return countries;
        foreach (var country in countries.Demand().factors)
            _countriesFactors.Add(country.countryId, country.factor);
    }

    public float GetReadinessChangeFor(ReadinessChangeAction readinessChangeAction, int toCountryId, int fromCountryId, float baseFactor)
    {
        if (!_countriesFactors.TryGetValue(toCountryId, out var countryFactor))
            return 0;
        var value = _actionsFactors[readinessChangeAction] * baseFactor * countryFactor;
        return _overrideFactors.TryGetValue((toCountryId, readinessChangeAction), out var overrideFactor)
            ? value * overrideFactor
            : bonusesRepository.GetFinalReadinessChangeFor(value, readinessChangeAction, toCountryId, fromCountryId);
    }

    public void AddOverrideFactors(int countryId, ReadinessChangeAction readinessChangeAction, float factor) =>
        _overrideFactors.Add((countryId, readinessChangeAction), factor);
}
