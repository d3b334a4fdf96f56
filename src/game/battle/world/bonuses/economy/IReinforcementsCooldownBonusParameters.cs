namespace MapRoom.World;

public interface IReinforcementsCooldownBonusParameters
{
    string reinforcementsId { get; }

    TroopsUnitType unitsType { get; }
}
