using MapRoom.Diplomacy;

namespace MapRoom.Commands;

/// <summary>A new ally encourages everybody in the alliance.</summary>
public sealed class JoinAllianceFatigueCounter : BaseObject, IReadinessChangeAction
{
    private readonly ICountriesRelationsProvider _relationsProvider;
    private readonly IFatigueFactorsRepository _fatigueFactorsRepository;

    public JoinAllianceFatigueCounter(ICountriesRelationsProvider relationsProvider, IFatigueFactorsRepository fatigueFactorsRepository)
    {
        _relationsProvider = relationsProvider;
        _fatigueFactorsRepository = fatigueFactorsRepository;
        relationsProvider.OnCountryJoinedAlliance += CountryJoinedAlliance;
    }

    public event CountryReadinessChangedDelegate? OnReadinessChanged;

    private void CountryJoinedAlliance(int oldMemberId, int newMemberId)
    {
        foreach (var memberId in _relationsProvider.GetAllianceWith(oldMemberId).allianceParticipants.ToArray())
        {
            var otherId = memberId == newMemberId ? oldMemberId : newMemberId;
            OnReadinessChanged?.Invoke(
                memberId, _fatigueFactorsRepository.GetReadinessChangeFor(ReadinessChangeAction.StartAlliance, memberId, otherId,
                    baseFactor: 1));
        }
    }
}
