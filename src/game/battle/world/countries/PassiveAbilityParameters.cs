namespace MapRoom.World;

public sealed record PassiveAbilityParameters(string passiveAbilityDescriptionId, AbilityEffectParameters[] effects, int unlockLevel);
