namespace MapRoom.Playback;

/// <summary>Base of all clips. The playback options are fixed at construction.</summary>
public abstract class BaseMovieClip(
    float delayBeforePlayInSeconds,
    bool allowSkip,
    BaseMovieClip.AsynchronousStatus asynchronousStatus,
    bool requireUserInput,
    bool lockUserInput,
    IReadOnlyList<int>? eventProvinces) : BaseObject, IMovieClip
{
    public enum AsynchronousStatus
    {
        Always = 0,
        Never = 1,
        OnlyWithActiveAnimations = 2,
    }

    public virtual float delayBeforePlayInSeconds { get; } = delayBeforePlayInSeconds;

    public virtual bool allowSkip { get; } = allowSkip;

    public virtual bool IsAsynchronous(bool animationsShouldBeShow) => asynchronousStatus switch
    {
        AsynchronousStatus.Never => false,
        AsynchronousStatus.OnlyWithActiveAnimations => animationsShouldBeShow,
        _ => true,
    };

    public virtual bool requireUserInput { get; } = requireUserInput;

    public virtual bool lockUserInput { get; } = lockUserInput;

    public virtual bool waitsForNextPlayback => false;

    public abstract void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback);

    public virtual void SkipAnimations()
    {
    }

    public virtual IReadOnlyList<int>? eventProvinces { get; } = eventProvinces;
}
