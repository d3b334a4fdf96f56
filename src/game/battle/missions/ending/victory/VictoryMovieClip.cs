using MapRoom.Playback;

namespace MapRoom.Missions;

/// <summary>Lasts until the player continues the battle. Leaving the battle ends the playback altogether.</summary>
public sealed class VictoryMovieClip(IVictoryController victoryController, bool gameCanBeContinued)
    : BaseMovieClip(
        delayBeforePlayInSeconds: 1.5f, allowSkip: false, AsynchronousStatus.Always, requireUserInput: true, lockUserInput: false,
        eventProvinces: null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback) =>
        victoryController.Show(gameCanBeContinued, () => finishedCallback?.Invoke());
}
