namespace MapRoom.Framework;

/// <summary>A battle to begin with, in place of the one that is stored.</summary>
/// <param name="missionIndex">The mission's index among those of the country.</param>
/// <param name="bonusIndex">-1 for none.</param>
public sealed record BattleStart(string scenarioId, int countryId, int missionIndex = 0, int bonusIndex = -1);
