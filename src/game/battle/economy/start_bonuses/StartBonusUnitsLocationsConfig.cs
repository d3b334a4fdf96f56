namespace MapRoom.Economy;

/// <summary>The asset "configs/start_bonus_units_location".</summary>
public sealed record StartBonusUnitsLocationsConfig(ScenarioStartBonusUnitsLocations[] scenariosDivisionsLocations);
