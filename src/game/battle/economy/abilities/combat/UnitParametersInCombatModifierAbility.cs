namespace MapRoom.Economy;

/// <summary>Changes parameters of units while they fight; the unit card does not show it.</summary>
public sealed class UnitParametersInCombatModifierAbility(
    IPassiveAbilityParameters ability, IUnitsBonusesRepository bonuses, IProvincesRepository provinces)
    : BonusAbility<UnitsBonusType>(
        ability, bonuses.Of(ability), ability.parameters.Get<BonusMathType>("math_type"), UnitsBonusType.UnitsParameters)
{
    private readonly int _ownerId = ability.countryId;
    private readonly BattleSide _side = ability.parameters.Get<BattleSide>("battle_side");
    private readonly TroopsUnitType[] _unitTypes = ability.parameters.GetList<TroopsUnitType>("unit_type");
    private readonly TroopsParameters[] _parameters = ability.parameters.GetList<TroopsParameters>("parameters");
    private readonly bool _mustBeAlone = ability.parameters.Get<bool>("is_alone");

    public override float GetBonus<P>(P? parameters) where P : class
    {
        if (parameters is not IUnitsBonusFullParameters { combatInfo: { } combat } unit
            || !_unitTypes.Covers(unit.unitType) || !_parameters.Covers(unit.unitParameterType) || !Fits(combat, unit.unitId))
            return 0;
        return mathType == BonusMathType.Exact ? amount : amount / 100;
    }

    private bool Fits(IBattleCombatInfo combat, int unitId)
    {
        if (_side == BattleSide.Both && !_mustBeAlone)
            return true;
        var isArmed = provinces.GetProvinceBy(combat.destinationProvinceId).armed;
        if (combat.aggressorId == _ownerId)
            return _side.CoversAttack(isArmed) && (!_mustBeAlone || combat.attackUnitsIds is [var only] && only == unitId);
        return combat.victimId == _ownerId && _side.CoversDefense(isArmed) && (!_mustBeAlone || combat.isVictimAlone);
    }
}
