namespace MapRoom.World;

/// <summary>The parameters are a JSON object whose keys depend on the type, or empty.</summary>
public sealed record AbilityEffectParameters(string type, string parameters) : IPassiveAbilityEffect;
