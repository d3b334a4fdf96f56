namespace MapRoom.World;

public enum UnitsBonusType
{
    UnitsParameters = 0,
    UnitsLevel = 1,
    UnitsRegeneration = 2,
}
