namespace MapRoom.World;

internal sealed record ReinforcementsCooldownBonusParameters(string reinforcementsId, TroopsUnitType unitsType)
    : IReinforcementsCooldownBonusParameters;
