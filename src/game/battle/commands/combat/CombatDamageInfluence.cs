namespace MapRoom.Commands;

public sealed class CombatDamageInfluence(IEnumerable<IDamageModifier> damageModifiers) : BaseObject, ICombatDamageInfluence
{
    private readonly List<IDamageModifier> _damageModifiers = [.. damageModifiers];

    public void AddModifier(IDamageModifier damageModifier) => _damageModifiers.Add(damageModifier);

    public float GetAggressorsModifier(IReadOnlyList<IBattleCommand> commands) =>
        _damageModifiers.Sum(modifier => modifier.GetAggressorsModifier(commands));

    public float GetVictimModifier(IReadOnlyList<IBattleCommand> commands) =>
        _damageModifiers.Sum(modifier => modifier.GetVictimModifier(commands));

    public float GetAirBattleAggressorsPlanesModifier(
        int aggressorCountryId, int victimProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        _damageModifiers.Sum(modifier => modifier.GetAirBattleAggressorsPlanesModifier(aggressorCountryId, victimProvinceId, units));

    public float GetAirBattlePatrolPlanesModifier(
        int aggressorCountryId, int protectedProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        _damageModifiers.Sum(modifier => modifier.GetAirBattlePatrolPlanesModifier(aggressorCountryId, protectedProvinceId, units));
}
