namespace MapRoom.World;

public sealed record ReinforcementsHirePriceBonusParameters(
    string reinforcementsId, ReinforcementsType reinforcementsType, TroopsUnitType unitsType) : IReinforcementsHirePriceBonusParameters;
