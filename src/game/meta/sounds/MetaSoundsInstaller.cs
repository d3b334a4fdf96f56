namespace MapRoom.Meta;

/// <summary>The screens only raise events; these players turn them into sounds.</summary>
public sealed class MetaSoundsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<MetaSoundsInitializer>(eager: true);
        container.BindSelf<MainMenuSoundsPlayer>(eager: true);
        container.BindSelf<UserLevelSoundsPlayer>(eager: true);
        container.BindSelf<MetaResourcesViewSoundsPlayer>(eager: true);
        container.BindSelf<SettingsSoundsPlayer>(eager: true);
        container.BindSelf<CountriesUnlockerSoundsPlayer>(eager: true);
        container.BindSelf<ScenarioSelectorSoundsPlayer>(eager: true);
        container.BindSelf<MissionSelectorSoundsPlayer>(eager: true);
        container.BindSelf<StartBonusesSoundsPlayer>(eager: true);
        container.BindSelf<MetaCountryInfoSoundsPlayer>(eager: true);
    }
}
