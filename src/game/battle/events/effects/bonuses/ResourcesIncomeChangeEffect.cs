namespace MapRoom.Events;

public sealed class ResourcesIncomeChangeEffect(
    IEventEffectInfo effectInfo, ResourcesEffectParameters parameters, IEconomyBonusesRepository bonusesRepository,
    IInterpreter interpreter)
    : BaseEconomyBonusEventEffect(effectInfo, parameters, bonusesRepository, interpreter)
{
    protected override IBonus CreateBonus(float share) => new ResourcesCountryBonus(share);

    private sealed class ResourcesCountryBonus(float share) : EventBonus(BonusMathType.ModPercent, share);
}
