namespace MapRoom.Missions;

public sealed record OccupyProvincesParameters(int[] provincesIds, bool isVictoryConditions = false, int turns = 0);
