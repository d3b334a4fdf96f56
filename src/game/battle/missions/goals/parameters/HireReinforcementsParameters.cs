namespace MapRoom.Missions;

public sealed record HireReinforcementsParameters(TroopsUnitType[]? unitType = null, int amount = 0);
