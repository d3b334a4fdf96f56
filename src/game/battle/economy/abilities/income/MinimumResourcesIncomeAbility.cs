namespace MapRoom.Economy;

public sealed class MinimumResourcesIncomeAbility : BaseObject
{
    public MinimumResourcesIncomeAbility(IPassiveAbilityParameters ability) =>
        ability.player.minimumResourcesIncome = ability.parameters.Get<int>("amount");
}
