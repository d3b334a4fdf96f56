namespace MapRoom.Commands;

/// <summary>The change of readiness for one event of a kind, before the country's own factor; negative for losses.</summary>
public sealed record FatigueActionFactor(ReadinessChangeAction readinessChangeAction, float factor);
