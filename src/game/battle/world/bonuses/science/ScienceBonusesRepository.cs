namespace MapRoom.World;

public sealed class ScienceBonusesRepository
    : BonusesRepository<ScienceBonusesProvider, IScienceBonusesProvider, IScienceBonusesRegistrator>, IScienceBonusesRepository;
