namespace MapRoom.Events;

/// <summary>The range is that of the change: percent of a price, turns of a cooldown.</summary>
public sealed record ReinforcementsEffectParametersWithMinMax(int min, int max) : ReinforcementsEffectParameters;
