namespace MapRoom.World;

public interface IUnitsBonusesRepository : IBonusesRepository<IUnitsBonusesProvider, IUnitsBonusesRegistrator>;
