namespace MapRoom.World;

public interface IDiplomacyBonusesRepository : IBonusesRepository<IDiplomacyBonusesProvider, IDiplomacyBonusesRegistrator>;
