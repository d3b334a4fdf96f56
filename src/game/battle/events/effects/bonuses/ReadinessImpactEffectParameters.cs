namespace MapRoom.Events;

/// <summary>The range is in percent.</summary>
public sealed record ReadinessImpactEffectParameters(int min, int max, ReadinessChangeAction action);
