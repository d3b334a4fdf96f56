namespace MapRoom.World;

public sealed class UnitsBonusesRepository
    : BonusesRepository<UnitsBonusesProvider, IUnitsBonusesProvider, IUnitsBonusesRegistrator>, IUnitsBonusesRepository;
