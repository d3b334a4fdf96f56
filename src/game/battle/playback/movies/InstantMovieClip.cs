namespace MapRoom.Playback;

/// <summary>A change that takes no time. If it has a place, an animated replay goes there first.</summary>
public abstract class InstantMovieClip(IReadOnlyList<int>? eventProvinces = null)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: true,
        eventProvinces == null ? AsynchronousStatus.Never : AsynchronousStatus.OnlyWithActiveAnimations,
        requireUserInput: false, lockUserInput: false, eventProvinces)
{
    public sealed override void Play(
        bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        Show(showAnimations);
        finishedCallback?.Invoke();
    }

    protected abstract void Show(bool withAnimations);
}
