namespace MapRoom.World;

public interface IEconomyBonusesRepository : IBonusesRepository<IEconomyBonusesProvider, IEconomyBonusesRegistrator>;
