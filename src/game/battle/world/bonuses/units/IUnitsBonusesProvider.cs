namespace MapRoom.World;

public interface IUnitsBonusesProvider
{
    int GetUnitParameter(int unitId, TroopsUnitType unitType, TroopsParameters parameterType, int baseValue, IBattleCombatInfo? combatInfo);

    int GetUnitParameterMaxValue(TroopsUnitType unitType, TroopsParameters parameterType, int baseValue);

    int GetUnitLevel(TroopsUnitType unitType);

    int GetUnitRegeneration(TroopsUnitType unitType, float baseValue);
}
