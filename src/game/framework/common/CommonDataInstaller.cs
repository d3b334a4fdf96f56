using MapRoom.Hud;
using MapRoom.Meta;
using MapRoom.Missions;

namespace MapRoom.Framework;

/// <summary>The services that the menus and the battles share. They load in this order.</summary>
public sealed class CommonDataInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<GeneralGameConfig>(eager: true);
        container.Bind<IProvincesLocalizator, ProvincesLocalizator>(eager: true);
        container.Bind<IUnitsLocalizator, UnitsLocalizator>(eager: true);
        container.Bind<ITaskParser, TaskParser>(eager: true);
        container.BindInterfaces<MissionsRepository>(eager: true);
        container.BindInterfaces<CountriesRepository>(eager: true);
        container.Bind<IPassiveAbilitiesLocalizator, PassiveAbilitiesLocalizator>();
        container.BindInterfaces<CountriesInfoRepository>(eager: true);
        container.Bind<IAudioVolumeHandler, AudioVolumeHandler>(eager: true);
        container.Bind<IBattleConfig, BattleConfig>(eager: true);
        container.BindInterfaces<TutorialGuiElementsHighlight>(eager: true);
        container.Bind<IDevicePerformanceLevelProvider, DevicePerformanceLevelProvider>(eager: true);
        container.Bind<IDecalsVisibilityStateProvider, DecalsVisibilityStateProvider>(eager: true);
        container.BindInstance(MailSettings.FromEnvironment());
        container.Bind<IEmailSender, MailRuEmailSender>(eager: true);
    }
}
