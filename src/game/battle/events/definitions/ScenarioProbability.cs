namespace MapRoom.Events;

/// <summary>A chance that grows by a step each turn until it comes true.</summary>
public sealed record ScenarioProbability(string scenarioId, float startChance, float chanceStep);
