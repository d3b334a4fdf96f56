namespace MapRoom.Economy;

public sealed class DiplomacyPointsIncomePassiveAbility(IPassiveAbilityParameters ability, IDiplomacyBonusesRepository bonuses)
    : BonusAbility<DiplomacyBonusType>(bonuses.Of(ability), BonusMathType.Exact, DiplomacyBonusType.DiplomacyPointsIncome)
{
    private readonly int _amount = ability.parameters.Get<int>("amount");

    public override float GetBonus<P>(P? parameters) where P : class => _amount;
}
