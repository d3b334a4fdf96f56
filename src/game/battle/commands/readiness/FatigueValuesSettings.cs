namespace MapRoom.Commands;

/// <summary>"configs/fatigue_factors".</summary>
public sealed record FatigueValuesSettings(FatigueActionFactor[] actionsFactors, float minLostUnits = 3, float minKillUnits = 3);
