namespace MapRoom.Economy;

public sealed record AdditionalResourcesParameters(int amount);
