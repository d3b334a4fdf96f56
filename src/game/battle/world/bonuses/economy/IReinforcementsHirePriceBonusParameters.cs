namespace MapRoom.World;

public interface IReinforcementsHirePriceBonusParameters
{
    string reinforcementsId { get; }

    ReinforcementsType reinforcementsType { get; }

    TroopsUnitType unitsType { get; }
}
