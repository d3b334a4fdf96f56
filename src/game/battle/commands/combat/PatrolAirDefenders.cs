namespace MapRoom.Commands;

/// <summary>Fighters of one province that met an air strike, and how many of them fell.</summary>
public readonly record struct PatrolAirDefenders(int unitsTotal, int killedUnitsTotal);
