namespace MapRoom.Framework;

/// <summary>The term that names a unit type.</summary>
public sealed record UnitLocalization(TroopsUnitType unitType, string localizationId);
