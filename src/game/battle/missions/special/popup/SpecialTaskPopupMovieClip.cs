using MapRoom.Playback;

namespace MapRoom.Missions;

internal sealed class SpecialTaskPopupMovieClip(ISpecialTaskNotificationView notificationView, SpecialTaskShownDelegate? taskShowCallback)
    : BaseMovieClip(
        delayBeforePlayInSeconds: 0, allowSkip: false, AsynchronousStatus.Always, requireUserInput: true, lockUserInput: false,
        eventProvinces: null)
{
    public override bool waitsForNextPlayback => true;

    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        notificationView.Show(() => finishedCallback?.Invoke());
        taskShowCallback?.Invoke();
    }
}
