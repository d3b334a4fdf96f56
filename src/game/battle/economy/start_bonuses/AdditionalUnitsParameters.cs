namespace MapRoom.Economy;

public sealed record AdditionalUnitsParameters(TroopsUnitType type, int amount);
