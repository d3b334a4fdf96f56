using MapRoom.Ai;
using MapRoom.Missions;

namespace MapRoom.World;

/// <summary>The core of a battle: filters, players, provinces, the battle itself.</summary>
public sealed class BattleInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IInitialIncomeConfig, InitialIncomeConfig>();
        container.BindSelf<LandProvincesFilter>();
        container.BindSelf<KeyProvincesFilter>();
        container.Bind<IProvincesFiltersFactory, ProvincesFiltersFactory>();
        container.Bind<IBattleExit, BattleExit>();
        container.Bind<IPlayer, HumanPlayer>(eager: true);
        container.BindInterfaces<AiPlayersBehaviorsConfig>(eager: true);
        container.Bind<IAiPlayersRepository, AiPlayersRepository>(eager: true);
        // Before the units' factory: they form a dependency cycle, and units must load first.
        container.BindInterfaces<PlayersRepository>(eager: true);
        container.Bind<ITroopsUnitsFactory, TroopsUnitsFactory>(eager: true);
        container.BindInterfaces<ProvincesRepository>(eager: true);
        container.BindInterfaces<Battle>();
        container.BindSelf<UserObjectives>();
        container.BindSelf<BattleTurnStarter>(eager: true);
        container.Bind<IProvinceInfoAccessCountryRelationsValidator, ProvinceInfoAccessCountryRelationsValidator>();
        container.Bind<IProvinceInfoAccessProvider, ProvinceInfoAccessProvider>();
        container.Bind<ICountriesNeighborhoodProvider, CountriesNeighborhoodProvider>();
        container.Bind<IDestroyedCountriesSeas, DestroyedCountriesSeas>(eager: true);
        container.Bind<IDetailedInfoController, DetailedInfoController>();
        container.BindInterfaces<BattleMusicPlayer>(eager: true);
    }
}
