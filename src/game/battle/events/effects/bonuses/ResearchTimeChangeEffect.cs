namespace MapRoom.Events;

public sealed class ResearchTimeChangeEffect(
    IEventEffectInfo effectInfo, ResearchTimeParameters parameters, IScienceBonusesRepository bonusesRepository, IInterpreter interpreter)
    : ResearchEventEffect(effectInfo, ScienceBonusType.TechnologiesResearchTime, parameters.tree, bonusesRepository, interpreter)
{
    protected override float amount => parameters.turns;

    protected override IBonus CreateBonus() => new ResearchTimeChangeBonus(parameters.turns, parameters.tree);

    private sealed class ResearchTimeChangeBonus(int turns, ScienceTreeType[]? trees) : ResearchBonus(BonusMathType.Exact, turns, trees);
}
