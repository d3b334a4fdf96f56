namespace MapRoom.Missions;

/// <summary>The C of isVictoryСonditions is a Cyrillic letter, as in the missions' configuration.</summary>
public sealed record OccupyProvincesParameters(int[] provincesIds, bool isVictoryСonditions = false, int turns = 0);
