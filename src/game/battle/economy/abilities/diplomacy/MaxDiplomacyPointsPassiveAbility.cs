namespace MapRoom.Economy;

public sealed class MaxDiplomacyPointsPassiveAbility(IPassiveAbilityParameters ability, IDiplomacyBonusesRepository bonuses)
    : BonusAbility<DiplomacyBonusType>(bonuses.Of(ability), BonusMathType.Exact, DiplomacyBonusType.MaxDiplomacyPoints)
{
    private readonly int _amount = ability.parameters.Get<int>("amount");

    public override float GetBonus<P>(P? parameters) where P : class => _amount;
}
