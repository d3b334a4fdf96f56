namespace MapRoom.World;

public sealed class EconomyBonusesRepository
    : BonusesRepository<EconomyBonusesProvider, IEconomyBonusesProvider, IEconomyBonusesRegistrator>, IEconomyBonusesRepository;
