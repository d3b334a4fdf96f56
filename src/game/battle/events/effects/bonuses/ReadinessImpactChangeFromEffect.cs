namespace MapRoom.Events;

/// <summary>Changes how much the subject's deeds do to the readiness of others.</summary>
public sealed class ReadinessImpactChangeFromEffect(
    IEventEffectInfo effectInfo, ReadinessImpactEffectParameters parameters, IReadinessBonusesRepository bonusesRepository, IRandom random)
    : ReadinessImpactChangeEffect(effectInfo, parameters, bonusesRepository, random)
{
    protected override int GetConcernedCountry(IReadinessActionBonusParameters change) => change.fromCountryId;
}
