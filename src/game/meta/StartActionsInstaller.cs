namespace MapRoom.Meta;

/// <summary>What happens when the menus open. The chain sorts by priority.</summary>
public sealed class StartActionsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<ShowMainMenuAction>(eager: true);
        container.BindInterfaces<StartRegimeMusicAction>(eager: true);
        container.BindInterfaces<PreventDeviceSleepAction>(eager: true);
        container.BindInterfaces<AuthenticateSocialNetworkAction>(eager: true);
        container.BindInterfaces<LevelUpAction>(eager: true);
        container.BindInterfaces<EnableRemoteSavesAction>(eager: true);
        container.BindInterfaces<ResolveProfilesConflictAction>(eager: true);
    }
}
