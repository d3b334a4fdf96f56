using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class ScienceTechnologyDiscountAbility(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IScienceBonusesRepository bonuses)
    : DiplomacyStatePassiveAbility<ScienceBonusType>(
        ability, relations, bonuses.Of(ability), BonusMathType.BasePercent, ScienceBonusType.TechnologiesPrice)
{
    private readonly ScienceTreeType[] _trees = ability.parameters.GetList<ScienceTreeType>("science_tree");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IScienceBonusParameters research && _trees.Covers(research.treeType) ? GetFinalBonusValue(-amount / 100) : 0;
}
