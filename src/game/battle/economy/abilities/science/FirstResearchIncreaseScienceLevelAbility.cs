namespace MapRoom.Economy;

/// <summary>One more research at once, as soon as the owner has learned something new in a tree.</summary>
public sealed class FirstResearchIncreaseScienceLevelAbility(
    IPassiveAbilityParameters ability, IScienceBonusesRepository bonuses, IScienceRepository science)
    : BonusAbility<ScienceBonusType>(ability, bonuses.Of(ability), BonusMathType.Exact, ScienceBonusType.ScienceLevel)
{
    private readonly ICountryScience _science = science.GetScienceFor(ability.countryId);
    private readonly ScienceTreeType _treeType = TreeOf(ability);
    private readonly int _initialCompletedResearches = science.GetScienceFor(ability.countryId)
        .GetCompletedResearchesCountFor(TreeOf(ability));

    public override float GetBonus<P>(P? parameters) where P : class =>
        _science.GetCompletedResearchesCountFor(_treeType) > _initialCompletedResearches ? 1 : 0;

    private static ScienceTreeType TreeOf(IPassiveAbilityParameters ability) => ability.parameters.Get<ScienceTreeType>("science_tree");
}
