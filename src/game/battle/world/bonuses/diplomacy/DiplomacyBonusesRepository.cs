namespace MapRoom.World;

public sealed class DiplomacyBonusesRepository
    : BonusesRepository<DiplomacyBonusesProvider, IDiplomacyBonusesProvider, IDiplomacyBonusesRegistrator>, IDiplomacyBonusesRepository;
