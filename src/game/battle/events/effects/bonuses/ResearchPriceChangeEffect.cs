namespace MapRoom.Events;

public sealed class ResearchPriceChangeEffect(
    IEventEffectInfo effectInfo, ResearchPriceParameters parameters, IScienceBonusesRepository bonusesRepository, IInterpreter interpreter)
    : ResearchEventEffect(effectInfo, ScienceBonusType.TechnologiesPrice, parameters.tree, bonusesRepository, interpreter)
{
    protected override float amount => parameters.percent;

    protected override IBonus CreateBonus() => new ResearchPriceChangeBonus(amount / 100, parameters.tree);

    private sealed class ResearchPriceChangeBonus(float share, ScienceTreeType[]? trees)
        : ResearchBonus(BonusMathType.BasePercent, share, trees);
}
