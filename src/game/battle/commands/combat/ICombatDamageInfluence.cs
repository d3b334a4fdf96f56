/*
 * Collects damage modifiers through AddModifier and answers the same four questions as a single
 * IDamageModifier, for both sides of a combat and for both kinds of aircraft, with one figure
 * each.
 */
namespace MapRoom.Commands;

/// <summary>The sum of all damage modifiers.</summary>
public interface ICombatDamageInfluence
{
    void AddModifier(IDamageModifier damageModifier);

    float GetAggressorsModifier(IReadOnlyList<IBattleCommand> commands);

    float GetVictimModifier(IReadOnlyList<IBattleCommand> commands);

    float GetAirBattleAggressorsPlanesModifier(int aggressorCountryId, int victimProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units);

    float GetAirBattlePatrolPlanesModifier(int aggressorCountryId, int protectedProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units);
}
