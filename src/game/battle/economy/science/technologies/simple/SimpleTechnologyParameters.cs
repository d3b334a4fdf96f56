namespace MapRoom.Economy;

public sealed record SimpleTechnologyParameters(float amount = 0);
