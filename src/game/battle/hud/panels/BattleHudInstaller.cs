namespace MapRoom.Hud;

/// <summary>The controls over the battle's map and their windows.</summary>
public sealed class BattleHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IBattleHudModel, BattleHudModel>();
        container.BindInterfaces<BattleHud>();
        container.Bind<IUserTurnEndProcessor, UserTurnEndProcessor>();
        container.Bind<IImportantProvincePointer, ImportantProvincePointer>();
        new UnitReleaseInstaller().Install(container);
        container.Bind<IUnitDetailsViewModel, UnitDetailsViewModel>();
        container.BindInterfaces<UnitDetailsView>();
        container.Bind<IProvinceTroopsDetailsModel, ProvinceTroopsDetailsModel>(eager: true);
        container.BindInterfaces<ProvinceTroopsDetails>(eager: true);
        container.BindInterfaces<BattleTurnController>(eager: true);
        container.BindInterfaces<BattleNotifications>(eager: true);
        BindPauseMenu(container);
        container.BindInterfaces<ResourcesShop>(eager: true);
        container.BindInterfaces<BattleProgressActionsGroup>(eager: true);
        container.BindInterfaces<BattleHudInfoPanel>(eager: true);
        BindProvinceSelector(container);
    }

    private static void BindProvinceSelector(ServiceContainer container)
    {
        container.Bind<IProvinceSelectorTargetsPointer, ProvinceSelectorTargetsPointer>();
        container.Bind<IProvinceSelectorMapInputHandler, ProvinceSelectorMapInputHandler>();
        container.BindInterfaces<ProvinceSelectorCamera>();
        container.Bind<IProvinceSelectorModel, ProvinceSelectorModel>(eager: true);
        container.BindInterfaces<ProvinceSelectorView>(eager: true);
        container.Bind<IProvinceSelector, ProvinceSelector>();
    }

    private static void BindPauseMenu(ServiceContainer container)
    {
        container.Bind<IPauseMenuActionHandler, LeaveBattlePauseActionHandler>(eager: true);
        container.BindInterfaces<ChangeMusicVolumePauseActionHandler>(eager: true);
        container.BindInterfaces<ChangeSoundsVolumePauseActionHandler>(eager: true);
        container.BindInterfaces<ColorizeMapPauseActionHandler>(eager: true);
        container.Bind<IPauseMenuActionHandler, ShowGameInfoPauseActionHandler>(eager: true);
        container.Bind<IPauseMenuModel, PauseMenuModel>();
        container.BindInterfaces<PauseMenu>(eager: true);
    }
}
