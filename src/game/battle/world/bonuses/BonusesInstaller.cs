namespace MapRoom.World;

/// <summary>
/// Creates the bonuses early: who registers bonuses while loading finds their countries there. Their first one brings
/// the players along, and the players the units' factory, which is the order in which these have to load.
/// </summary>
public sealed class BonusesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IScienceBonusesRepository, ScienceBonusesRepository>(eager: true);
        container.Bind<IEconomyBonusesRepository, EconomyBonusesRepository>(eager: true);
        container.Bind<IDiplomacyBonusesRepository, DiplomacyBonusesRepository>(eager: true);
        container.Bind<IReadinessBonusesRepository, ReadinessBonusesRepository>(eager: true);
        container.Bind<IUnitsBonusesRepository, UnitsBonusesRepository>(eager: true);
    }
}
