namespace MapRoom.World;

internal sealed record ReinforcementsHirePriceBonusParameters(
    string reinforcementsId, ReinforcementsType reinforcementsType, TroopsUnitType unitsType) : IReinforcementsHirePriceBonusParameters;
