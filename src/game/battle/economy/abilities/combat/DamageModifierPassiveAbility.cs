using MapRoom.Commands;

namespace MapRoom.Economy;

/// <summary>Changes the damage of the owner's troops, or of those who fight them.</summary>
public sealed class DamageModifierPassiveAbility : BaseObject, IDamageModifier
{
    private readonly IPlayer _owner;
    private readonly IProvincesRepository _provinces;
    private readonly BattleCommandType[] _commands;
    private readonly TroopsBranch[] _branches;
    private readonly BattleSide _side;
    private readonly bool _isOwnerBonus;
    private readonly float _percent;

    public DamageModifierPassiveAbility(IPassiveAbilityParameters ability, IProvincesRepository provinces, ICombatDamageInfluence damage)
    {
        _owner = ability.player;
        _provinces = provinces;
        _commands = ability.parameters.GetList<BattleCommandType>("commands");
        _branches = ability.parameters.GetList<TroopsBranch>("branch");
        _side = ability.parameters.Get<BattleSide>("battle_side");
        _isOwnerBonus = ability.parameters.Get<bool>("is_owner_bonus");
        _percent = ability.parameters.Get<float>("amount");
        damage.AddModifier(this);
    }

    public float GetAggressorsModifier(IReadOnlyList<IBattleCommand> commands) => GetModifier(commands[0], ownerAttacks: _isOwnerBonus);

    public float GetVictimModifier(IReadOnlyList<IBattleCommand> commands) => GetModifier(commands[0], ownerAttacks: !_isOwnerBonus);

    public float GetAirBattleAggressorsPlanesModifier(
        int aggressorCountryId, int victimProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units) => 0;

    public float GetAirBattlePatrolPlanesModifier(
        int aggressorCountryId, int protectedProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units) => 0;

    private float GetModifier(IBattleCommand command, bool ownerAttacks)
    {
        if (!_commands.Covers(command.type) || !_branches.Covers(command.troopsBranch))
            return 0;
        var isArmed = _provinces.GetProvinceBy(command.destinationProvinceId).armed;
        var applies = ownerAttacks
            ? _side.CoversAttack(isArmed) && _owner.IsOwnerOf(command.sourceProvinceId)
            : _side.CoversDefense(isArmed) && _owner.IsOwnerOf(command.destinationProvinceId);
        return applies ? _percent / 100 : 0;
    }
}
