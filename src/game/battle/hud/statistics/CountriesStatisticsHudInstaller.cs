namespace MapRoom.Hud;

/// <summary>The window that compares the countries.</summary>
public sealed class CountriesStatisticsHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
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
