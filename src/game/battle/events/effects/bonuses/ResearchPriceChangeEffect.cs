namespace MapRoom.Events;

public sealed class ResearchPriceChangeEffect(
    IEventEffectInfo effectInfo, ResearchPriceParameters parameters, IScienceBonusesRepository bonusesRepository, IInterpreter interpreter)
    : ResearchEventEffect(effectInfo, ScienceBonusType.TechnologiesPrice, parameters.tree, bonusesRepository, interpreter)
{
    protected override float amount => parameters.percent;

    protected override IBonus CreateBonus() => new EventBonus(BonusMathType.BasePercent, amount / 100, Concerns);
}
