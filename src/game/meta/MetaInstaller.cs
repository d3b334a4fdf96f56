namespace MapRoom.Meta;

/// <summary>The services of the menus. Those that load data are eager.</summary>
public sealed class MetaInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        InstallMenu(container);
        InstallMissions(container);
        InstallLevels(container);
        InstallSettings(container);
        InstallCloudOffer(container);
    }

    private static void InstallMenu(ServiceContainer container)
    {
        container.BindInterfaces<MetaResourcesProvider>();
        container.Bind<IPurchaser, Purchaser>();
        container.BindInterfaces<MetaResourcesView>(andSelf: true, eager: true);
        container.Bind<ILanguageManager, LanguageManager>();
        container.Bind<IBattleStarter, BattleStarter>();
        container.Bind<IPlayActionHandler, PlayActionHandler>();
        container.Bind<IMainMenuModel, MainMenuModel>();
        container.BindInterfaces<MainMenu>(andSelf: true);
        container.Bind<IMapsRepository, MapsRepository>();
        container.Bind<ICountriesUnlockModel, CountriesUnlockModel>();
        container.BindInterfaces<CountriesUnlocker>(andSelf: true, eager: true);
    }

    private static void InstallMissions(ServiceContainer container)
    {
        container.Bind<IScenarioModel, ScenarioModel>();
        container.Bind<IScenarioSelectorOutput, ScenarioSelectorOutput>();
        container.BindInterfaces<ScenarioSelector>(andSelf: true);
        container.Bind<ISelectMissionModel, SelectMissionModel>();
        container.Bind<IMissionSelectorOutput, MissionSelectorOutput>();
        container.Bind<IMissionsInfoController, MissionsInfoController>();
        container.BindInterfaces<MissionSelector>(andSelf: true);
        container.Bind<ICountryInfoModel, CountryInfoModel>();
        container.BindInterfaces<CountryInfoController>(eager: true);
        container.BindInterfaces<StartBonusesRepository>(eager: true);
        container.Bind<IStartBonusesInfoProvider, StartBonusesInfoProvider>();
        container.Bind<IStartBonusesModel, StartBonusesModel>();
        container.BindInterfaces<StartBonusesChooser>();
        container.Bind<INewMissionStarter, NewMissionStarter>();
    }

    private static void InstallLevels(ServiceContainer container)
    {
        container.BindInterfaces<UserLevelsConfig>(eager: true);
        container.BindInterfaces<UserLevelUpConfirmation>();
        container.BindInterfaces<UserLevelProvider>();
        container.BindInterfaces<UserLevelView>(eager: true);
    }

    private static void InstallSettings(ServiceContainer container)
    {
        container.BindInterfaces<SettingsController>(eager: true);
        container.Bind<ISettingsModel, SettingsModel>();
        container.BindInterfaces<BetaInfoController>(eager: true);
        container.BindInterfaces<ChangeSoundsVolumeSettingsAction>();
        container.BindInterfaces<ChangeLanguageSettingsAction>();
        container.BindInterfaces<ChangeDecalsVisibilitySettingsAction>();
        container.BindInterfaces<ChangeMusicVolumeSettingsAction>();
        container.BindInterfaces<ShowInfoSettingsAction>();
        container.BindInterfaces<ShowGDPRSettingsAction>();
        container.BindInterfaces<ManageSocialNetworkSettingsAction>();
        container.BindInterfaces<LanguageChooser>();
        container.Bind<ILanguageChooseModel, LanguageChooseModel>();
    }

    private static void InstallCloudOffer(ServiceContainer container)
    {
        container.Bind<ISaveTypeSelector, SaveTypeSelector>(eager: true);
        container.Bind<IRemoteSavesActivationCondition, LevelAchievedSavesActivationCondition>(eager: true);
        container.Bind<IRemoteSavesActivator, RemoteSavesActivator>(eager: true);
    }
}
