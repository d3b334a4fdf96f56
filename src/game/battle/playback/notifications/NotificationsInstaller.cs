namespace MapRoom.Playback;

public sealed class NotificationsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<BattleNotificationsQueue>();
        container.Bind<IGameplayNotificationsRepository, GameplayNotificationsRepository>(eager: true);
        container.BindInterfaces<NotificationsController>();
    }
}
