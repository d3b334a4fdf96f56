namespace MapRoom.World;

public interface IUnitsBonusParameters
{
    TroopsUnitType unitType { get; }
}
