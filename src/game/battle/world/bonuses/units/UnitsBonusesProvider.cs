namespace MapRoom.World;

/// <summary>Called for every unit in every combat, so one parameters object is reused to avoid allocations.</summary>
public sealed class UnitsBonusesProvider : BonusesProvider<UnitsBonusType>, IUnitsBonusesProvider, IUnitsBonusesRegistrator
{
    private const int WholeType = -1;

    private static readonly UnitsBonusParameters[] ParametersOfTypes =
        Array.ConvertAll(Enum.GetValues<TroopsUnitType>(), static type => new UnitsBonusParameters(type));

    private UnitsBonusFullParameters? _spareParameters;

    public int GetUnitParameter(
        int unitId, TroopsUnitType unitType, TroopsParameters parameterType, int baseValue, IBattleCombatInfo? combatInfo) =>
        GetParameter(baseValue, unitType, unitId, parameterType, combatInfo, includeInactive: false);

    public int GetUnitParameterMaxValue(TroopsUnitType unitType, TroopsParameters parameterType, int baseValue) =>
        GetParameter(baseValue, unitType, WholeType, parameterType, combatInfo: null, includeInactive: true);

    public int GetUnitLevel(TroopsUnitType unitType) =>
        BonusRounding.Up(GetFinalValue<IUnitsBonusParameters>(UnitsBonusType.UnitsLevel, baseValue: 1, ParametersOfTypes[(int)unitType]));

    public int GetUnitRegeneration(TroopsUnitType unitType, float baseValue) =>
        BonusRounding.Up(GetFinalValue<IUnitsBonusParameters>(UnitsBonusType.UnitsRegeneration, baseValue,
            ParametersOfTypes[(int)unitType]));

    private int GetParameter(
        int baseValue, TroopsUnitType unitType, int unitId, TroopsParameters type, IBattleCombatInfo? combatInfo, bool includeInactive)
    {
        var parameters = _spareParameters ?? new UnitsBonusFullParameters();
        _spareParameters = null; // re-entrant: a bonus may query another unit meanwhile
        parameters.Set(unitType, unitId, type, combatInfo, includeInactive);
        var value = GetFinalValue<IUnitsBonusFullParameters>(UnitsBonusType.UnitsParameters, baseValue, parameters);
        _spareParameters = parameters;
        return BonusRounding.Up(value);
    }
}
