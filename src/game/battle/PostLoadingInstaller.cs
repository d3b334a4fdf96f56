using MapRoom.BattleView;
using MapRoom.Commands;
using MapRoom.Hud;
using MapRoom.Missions;

namespace MapRoom.World;

/// <summary>What needs the restored battle, so it is the last installer of the scene.</summary>
public sealed class PostLoadingInstaller(BattleLayers layers) : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindSelf<SeaRoutesPassesUpdateHandler>(eager: true);
        if (layers.HasFlag(BattleLayers.Picture))
            BindPicture(container);
        if (layers.HasFlag(BattleLayers.Hud))
            BindHud(container);
    }

    private static void BindPicture(ServiceContainer container)
    {
        container.BindSelf<BattleMapColorizer>(eager: true);
        container.BindSelf<MapViewCameraModeChangedEventsHandler>(eager: true);
    }

    private static void BindHud(ServiceContainer container)
    {
        container.BindSelf<BattleCommandsStartOutput>(eager: true);
        container.BindSelf<VictoryButtonActivator>(eager: true);
        container.BindSelf<LostGoalNews>(eager: true);
        container.BindInterfaces<UserInputLock>(eager: true);
    }
}
