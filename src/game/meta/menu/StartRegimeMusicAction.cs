/*
 * Starts the playlist "meta" as one of the menus' start actions, with priority 2.
 */
namespace MapRoom.Meta;

public sealed class StartRegimeMusicAction(IMusicPlayer audioPlayer) : SyncGameRegimeStartAction<MetaRegimeStartActionsChain>
{
    public override int priority => (int)MetaRegimeStartActionPriority.StartRegimeMusic;

    protected override void DoSynchronousPerform() => audioPlayer.StartPlaylist("meta");
}
