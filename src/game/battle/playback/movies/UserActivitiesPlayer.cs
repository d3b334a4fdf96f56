using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Decides when clips play: the user's own actions at once, all others at the start of the next turn.</summary>
public sealed class UserActivitiesPlayer(
    ICinema cinema, ICinemaCamera camera, IBattle battle, IBattleCommandsQueue commandsQueue, IStartTutorial startTutorial,
    IBattleProgressStorage storage)
    : GameRegimeSyncActivationAction
{
    private bool isUserTurn => battle.currentPlayer.controllerType == PlayerControllerType.Manual;

    private bool isContinued => startTutorial.completed && storage.GetProgress() != null;

    protected override void DoSyncActivation()
    {
        commandsQueue.OnCommandAdded += CommandAdded;
        commandsQueue.OnCommandCancelled += CommandCancelled;
        commandsQueue.OnCommandsApplied += CommandsApplied;
        battle.OnNewTurnStarted += NewTurnStarted;
        if (isUserTurn)
            BringCameraHome();
    }

    /// <summary>
    /// A new battle begins with a flight home. The news and questions of a continued one are queued ahead of that flight,
    /// and would open over the middle of the map.
    /// </summary>
    private void BringCameraHome()
    {
        var clip = new CenterCameraAtUserCountryMovieClip(battle);
        if (isContinued)
            camera.JumpTo(clip.eventProvinces);
        cinema.AddClip(clip);
    }

    private void CommandAdded(IBattleCommand command) => PlayUserActions(AnimationSkip.NotAllowed);

    private void CommandCancelled(IBattleCommand command) => PlayUserActions(AnimationSkip.NotAllowed);

    private void CommandsApplied() => PlayUserActions(AllowSkip(AnimationSkip.OneByOne));

    private void NewTurnStarted() => cinema.Play(userActionsClips: false, withAnimations: true, AllowSkip(AnimationSkip.AllAtOnce));

    private void PlayUserActions(AnimationSkip skipWay)
    {
        if (isUserTurn)
            cinema.Play(userActionsClips: true, withAnimations: true, skipWay);
    }

    /// <summary>The tutorial's steps count on everything being seen.</summary>
    private AnimationSkip AllowSkip(AnimationSkip skipWay) => startTutorial.completed ? skipWay : AnimationSkip.NotAllowed;
}
