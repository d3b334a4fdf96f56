using MapRoom.Commands;

namespace MapRoom.Economy;

/// <summary>The owner fights on without readiness.</summary>
public sealed class ResistanceToFatigueDefeatAbility : BaseObject
{
    public ResistanceToFatigueDefeatAbility(IPassiveAbilityParameters ability, ICountrySurrenderHandler surrenderHandler) =>
        surrenderHandler.SetIndestructibleFromFatigue(ability.player);
}
