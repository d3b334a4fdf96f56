namespace MapRoom.Events;

/// <summary>The range is in percent.</summary>
public sealed record ReadinessImpactEffectParameters(int min = 0, int max = 0, ReadinessChangeAction action = 0);
