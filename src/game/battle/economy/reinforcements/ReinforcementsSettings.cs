namespace MapRoom.Economy;

/// <summary>One offer. Saved battles, computer players and abilities know it by its id.</summary>
public sealed record ReinforcementsSettings(
    string reinforcementsId,
    ReinforcementsType reinforcementsType,
    TroopsUnitType unitsType,
    int unitsAmount,
    int hirePrice);
