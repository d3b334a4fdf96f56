namespace MapRoom.Commands;

/// <summary>"configs/fatigue_factors".</summary>
public sealed record FatigueValuesSettings(FatigueActionFactor[] actionsFactors, float minLostUnits, float minKillUnits);
