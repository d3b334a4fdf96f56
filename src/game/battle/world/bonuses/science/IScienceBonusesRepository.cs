namespace MapRoom.World;

public interface IScienceBonusesRepository : IBonusesRepository<IScienceBonusesProvider, IScienceBonusesRegistrator>;
