using MapRoom.Playback;

namespace MapRoom.Missions;

/// <summary>The last clip of a lost battle: it never ends, the battle does.</summary>
public sealed class DefeatMovieClip(IDefeatController defeatController)
    : BaseMovieClip(
        delayBeforePlayInSeconds: 1.5f, allowSkip: false, AsynchronousStatus.Always, requireUserInput: true, lockUserInput: false,
        eventProvinces: null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback) =>
        defeatController.Show();
}
