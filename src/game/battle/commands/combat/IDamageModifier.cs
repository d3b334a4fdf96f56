namespace MapRoom.Commands;

/// <summary>One reason for more or less damage, as a share of it.</summary>
public interface IDamageModifier
{
    float GetAggressorsModifier(IReadOnlyList<IBattleCommand> commands);

    float GetVictimModifier(IReadOnlyList<IBattleCommand> commands);

    float GetAirBattleAggressorsPlanesModifier(int aggressorCountryId, int victimProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units);

    float GetAirBattlePatrolPlanesModifier(int aggressorCountryId, int protectedProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units);
}
