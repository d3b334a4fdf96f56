namespace MapRoom.Economy;

public abstract class SpawnVolunteersAbility(IPassiveAbilityParameters ability, IVolunteersSpawner volunteersSpawner) : BaseObject
{
    private readonly TroopsUnitType _unitType = ability.parameters.Get<TroopsUnitType>("unit_type");
    private readonly int _amount = ability.parameters.Get<int>("amount");

    protected IPlayer owner { get; } = ability.player;

    protected void SpawnVolunteers() => volunteersSpawner.AddVolunteers(owner, _unitType, _amount);
}
