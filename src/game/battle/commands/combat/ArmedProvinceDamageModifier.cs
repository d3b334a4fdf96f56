namespace MapRoom.Commands;

/// <summary>Fortifications protect the defenders against attacks by land.</summary>
public sealed class ArmedProvinceDamageModifier(IProvincesRepository provincesRepository, IGeneralGameConfig generalConfig)
    : BaseObject, IDamageModifier
{
    public float GetAggressorsModifier(IReadOnlyList<IBattleCommand> commands) => 0;

    public float GetVictimModifier(IReadOnlyList<IBattleCommand> commands)
    {
        var first = commands[0];
        var isLandAttack = first.type is BattleCommandType.Attack or BattleCommandType.Support && first.troopsBranch == TroopsBranch.Land;
        return isLandAttack && provincesRepository.GetProvinceBy(first.destinationProvinceId).armed
            ? -generalConfig.armedProvinceDamageMod
            : 0;
    }

    public float GetAirBattleAggressorsPlanesModifier(
        int aggressorCountryId, int victimProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units) => 0;

    public float GetAirBattlePatrolPlanesModifier(
        int aggressorCountryId, int protectedProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units) => 0;
}
