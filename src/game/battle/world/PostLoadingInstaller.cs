namespace MapRoom.World;

/// <summary>What needs the restored battle, so it is the last installer of the scene.</summary>
public sealed class PostLoadingInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindSelf<SeaRoutesPassesUpdateHandler>(eager: true);
        container.BindSelf<BattleMapColorizer>(eager: true);
        container.BindSelf<BattleCommandsStartOutput>(eager: true);
        container.BindSelf<VictoryButtonActivator>(eager: true);
        container.BindSelf<MapViewCameraModeChangedEventsHandler>(eager: true);
        container.BindInterfaces<UserInputLock>(eager: true);
    }
}
