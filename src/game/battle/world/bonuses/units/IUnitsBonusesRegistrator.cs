namespace MapRoom.World;

public interface IUnitsBonusesRegistrator : IBonusesRegistator<UnitsBonusType>;
