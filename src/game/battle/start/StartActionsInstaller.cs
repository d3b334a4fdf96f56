using MapRoom.Playback;

namespace MapRoom.World;

/// <summary>What happens once when a battle is on the screen.</summary>
public sealed class StartActionsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<PreventDeviceSleepAction>(eager: true);
        container.BindInterfaces<PlayStartBattleMovieClips>(eager: true);
    }
}
