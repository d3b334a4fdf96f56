namespace MapRoom.Events;

public sealed record AddDiplomacyPointsParameters(int amount);
