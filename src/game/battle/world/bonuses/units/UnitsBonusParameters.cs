namespace MapRoom.World;

internal sealed record UnitsBonusParameters(TroopsUnitType unitType) : IUnitsBonusParameters;
