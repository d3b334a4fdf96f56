namespace MapRoom.Events;

public sealed record AddReadinessEffectParameters(float amount);
