namespace MapRoom.Economy;

/// <summary>More income while the owner holds all of the named provinces.</summary>
public sealed class IncreaseResourcesIncomeForProvincesAbility(IPassiveAbilityParameters ability, IEconomyBonusesRepository bonuses)
    : BonusAbility<EconomyBonusType>(ability, bonuses.Of(ability), BonusMathType.Exact, EconomyBonusType.ResourcesIncome)
{
    private readonly int[] _provinces = ability.parameters.GetList<int>("provinces");
    private readonly Predicate<int> _isOwned = ability.player.IsOwnerOf;

    public override string bonusSource => "passive_ability_provinces";

    public override float GetBonus<P>(P? parameters) where P : class => Array.TrueForAll(_provinces, _isOwned) ? amount : 0;
}
