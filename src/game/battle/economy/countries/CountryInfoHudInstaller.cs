using MapRoom.Hud;

namespace MapRoom.Economy;

/// <summary>The windows that tell about countries: the statistics, and the page of each.</summary>
public sealed class CountryInfoHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IFullCountryInfoModel, FullCountryInfoModel>();
        container.BindInterfaces<FullCountryInfoController>(eager: true);
        container.BindInterfaces<BattleStatistics>();
        container.Bind<IBattleStatisticsModel, BattleStatisticsModel>();
        container.Bind<ICountriesStatisticsInfoProvider, CountriesStatisticsInfoProvider>();
        BindValueSources(container);
    }

    private static void BindValueSources(ServiceContainer container)
    {
        container.Bind<IStatisticsFieldValueSource, CountryFlagFieldValueSource>();
        container.Bind<IStatisticsFieldValueSource, CountryIncomeFieldValueSource>();
        container.Bind<IStatisticsFieldValueSource, CountryMillitaryPowerFieldValueSource>();
        container.Bind<IStatisticsFieldValueSource, CountryScienceFieldValueSource>();
        container.Bind<IStatisticsFieldValueSource, CountryAllyFieldValueSource>();
        container.Bind<IStatisticsFieldValueSource, CountryWithUserRelationsFieldValueSource>();
        container.Bind<IStatisticsFieldValueSource, CountryRatingFieldValueSource>();
        container.Bind<IStatisticsFieldValueSource, CountryReadinessFieldValueSource>();
        container.Bind<IStatisticsFieldValueSource, CountryRankFieldValueSource>();
    }
}
