namespace MapRoom.Events;

public sealed record ResourcesEffectParameters(float percent);
