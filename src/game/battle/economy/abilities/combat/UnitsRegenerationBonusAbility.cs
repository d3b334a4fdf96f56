namespace MapRoom.Economy;

public sealed class UnitsRegenerationBonusAbility(IPassiveAbilityParameters ability, IUnitsBonusesRepository bonuses)
    : BonusAbility<UnitsBonusType>(ability, bonuses.Of(ability), BonusMathType.Exact, UnitsBonusType.UnitsRegeneration)
{
    private readonly TroopsUnitType _unitType = ability.parameters.Get<TroopsUnitType>("unit_type");

    public override float GetBonus<P>(P? parameters) where P : class =>
        parameters is IUnitsBonusParameters unit && unit.unitType == _unitType ? amount : 0;
}
