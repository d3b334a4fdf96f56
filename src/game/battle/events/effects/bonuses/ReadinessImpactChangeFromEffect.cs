namespace MapRoom.Events;

/// <summary>Changes how much the subject's deeds do to the readiness of others.</summary>
public sealed class ReadinessImpactChangeFromEffect(
    IEventEffectInfo effectInfo, ReadinessImpactEffectParameters parameters, IReadinessBonusesRepository bonusesRepository, IRandom random)
    : ReadinessImpactChangeEffect(effectInfo, parameters, bonusesRepository, random)
{
    protected override IBonus CreateBonus(int countryId, float share) => new ReadinessImpactChangeFromCountryBonus(countryId, share);

    private sealed class ReadinessImpactChangeFromCountryBonus(int fromCountryId, float share) : EventBonus(
        BonusMathType.BasePercent, share)
    {
        protected override bool Concerns(object? parameters) =>
            (parameters as IReadinessActionBonusParameters)?.fromCountryId == fromCountryId;
    }
}
