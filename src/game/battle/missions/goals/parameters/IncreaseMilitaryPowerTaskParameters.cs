namespace MapRoom.Missions;

public sealed record IncreaseMilitaryPowerTaskParameters(int amount = 0);
