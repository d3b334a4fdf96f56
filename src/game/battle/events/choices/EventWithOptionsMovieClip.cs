using MapRoom.Playback;

namespace MapRoom.Events;

/// <summary>Lasts until the user has chosen and has read the result.</summary>
internal sealed class EventWithOptionsMovieClip(
    IEventsWithOptionsController eventsController, IEventsWithOptionsQueue eventsQueue, IEventInfo eventInfo)
    : BaseMovieClip(
        delayBeforePlayInSeconds: 0.5f, allowSkip: false, AsynchronousStatus.Always, requireUserInput: true, lockUserInput: false,
        eventProvinces: null)
{
    /// <summary>When a turn ends before its playback does, an event has two clips; it must not take effect twice.</summary>
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        if (eventsQueue.IsWaiting(eventInfo))
            eventsController.Show(eventInfo, () => finishedCallback?.Invoke());
        else
            finishedCallback?.Invoke();
    }
}
