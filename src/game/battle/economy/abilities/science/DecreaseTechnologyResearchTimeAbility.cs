using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class DecreaseTechnologyResearchTimeAbility(
    IPassiveAbilityParameters ability, ICountriesRelationsProvider relations, IScienceBonusesRepository bonuses)
    : DiplomacyStatePassiveAbility<ScienceBonusType>(
        ability, relations, bonuses.Of(ability), BonusMathType.Exact, ScienceBonusType.TechnologiesResearchTime)
{
    private readonly ScienceTreeType[]? _trees = ability.parameters.FindList<ScienceTreeType>("science_tree");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IScienceBonusParameters research && _trees.Covers(research.treeType) ? GetFinalBonusValue(-amount) : 0;
}
