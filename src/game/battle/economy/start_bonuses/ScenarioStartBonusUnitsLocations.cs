namespace MapRoom.Economy;

public sealed record ScenarioStartBonusUnitsLocations(string scenario, StartBonusUnitsLocationParameters[] unitsLocations);
