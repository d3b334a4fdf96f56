namespace MapRoom.Economy;

/// <summary>Resources for each completed research.</summary>
public sealed class CompletedTechnologyRewardAbility : BaseObject
{
    public CompletedTechnologyRewardAbility(IPassiveAbilityParameters ability, IScienceRepository science)
    {
        var trees = ability.parameters.GetList<ScienceTreeType>("science_tree");
        var amount = ability.parameters.Get<int>("amount");
        science.GetScienceFor(ability.countryId).OnResearchCompleted += (_, technology) =>
        {
            if (trees.Covers(technology.scienceTree))
                ability.player.availableResources += amount;
        };
    }
}
