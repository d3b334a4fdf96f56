namespace MapRoom.Economy;

public sealed class UnitsRegenerationBonusAbility(IPassiveAbilityParameters ability, IUnitsBonusesRepository bonuses)
    : BonusAbility<UnitsBonusType>(bonuses.Of(ability), BonusMathType.Exact, UnitsBonusType.UnitsRegeneration)
{
    private readonly TroopsUnitType _unitType = ability.parameters.Get<TroopsUnitType>("unit_type");
    private readonly int _amount = ability.parameters.Get<int>("amount");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IUnitsBonusParameters unit && unit.unitType == _unitType ? _amount : 0;
}
