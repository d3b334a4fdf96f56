using MapRoom.Diplomacy;

namespace MapRoom.Commands;

/// <summary>Only the user pays for starting a war.</summary>
public sealed class StartWarFatigueCounter : BaseObject, IReadinessChangeAction
{
    private readonly ICountriesRelationsProvider _relationsProvider;
    private readonly IFatigueFactorsRepository _fatigueFactorsRepository;

    public StartWarFatigueCounter(
        ICountriesRelationsProvider relationsProvider,
        IFatigueFactorsRepository fatigueFactorsRepository,
        IPendingAlliesWarsInfoProvider pendingAlliesWarsInfoProvider)
    {
        _relationsProvider = relationsProvider;
        _fatigueFactorsRepository = fatigueFactorsRepository;
        relationsProvider.OnWarStarted += WarStarted;
        relationsProvider.OnCountryBetrayed += WarStarted;
        pendingAlliesWarsInfoProvider.OnUserAcceptedWar += UserStartedWarWith;
    }

    public event CountryReadinessChangedDelegate? OnReadinessChanged;

    private void WarStarted(int aggressorCountryId, int victimCountryId)
    {
        if (aggressorCountryId == _relationsProvider.userCountryId)
            UserStartedWarWith(victimCountryId);
    }

    private void UserStartedWarWith(int enemyId)
    {
        var userId = _relationsProvider.userCountryId;
        OnReadinessChanged?.Invoke(userId, _fatigueFactorsRepository.GetReadinessChangeFor(ReadinessChangeAction.StartWar, userId, enemyId,
            baseFactor: 1));
    }
}
