namespace MapRoom.Economy;

/// <summary>A random share of a research's price comes back when it starts.</summary>
public sealed class StartTechnologyCashbackAbility : BaseObject
{
    public StartTechnologyCashbackAbility(IPassiveAbilityParameters ability, IScienceRepository science, IRandom random)
    {
        var trees = ability.parameters.GetList<ScienceTreeType>("science_tree");
        var min = ability.parameters.Get<int>("min");
        var max = ability.parameters.Get<int>("max");
        science.GetScienceFor(ability.countryId).OnResearchStarted += technology =>
        {
            if (trees.Covers(technology.scienceTree))
                ability.player.availableResources += BonusRounding.Up(technology.price * random.Between(min, max) / 100f);
        };
    }
}
