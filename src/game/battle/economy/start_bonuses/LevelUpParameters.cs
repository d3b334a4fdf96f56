namespace MapRoom.Economy;

public sealed record LevelUpParameters(TroopsUnitType type, int level);
