namespace MapRoom.Missions;

public sealed record DestroyDivisionsParameters(
    int? countryId = null, TroopsUnitType[]? unitType = null, int amount = 0, bool isVictoryConditions = false);
