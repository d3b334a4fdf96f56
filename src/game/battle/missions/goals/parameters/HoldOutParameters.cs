namespace MapRoom.Missions;

public sealed record HoldOutParameters(int countryId = 0, int turns = 0);
