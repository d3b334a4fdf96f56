namespace MapRoom.World;

/// <summary>
/// Creates the bonus repositories eagerly, so that they are ready for services that register bonuses while loading. Their
/// dependencies also fix the loading order of the players and the units' factory.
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
