namespace MapRoom.Economy;

public sealed record AdditionalDiplomacyPointsParameters(int amount);
