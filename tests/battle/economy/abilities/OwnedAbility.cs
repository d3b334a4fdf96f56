namespace MapRoom.Tests.Battle;

/// <summary>Gives an effect to a player in a battle that has already begun.</summary>
internal sealed record OwnedAbility(IPlayer player, AbilityValues parameters) : IPassiveAbilityParameters;
