namespace MapRoom.Framework;

/// <summary>The asset "configs/units_localizations": one record for every unit type.</summary>
public sealed record UnitsLocalizationConfig(UnitLocalization[] units);
