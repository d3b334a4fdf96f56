using MapRoom.Playback;

namespace MapRoom.Events;

/// <summary>
/// Puts the waiting choices into the playback. It must be created after the turn-start actions and the restore: they bring
/// the events.
/// </summary>
public sealed class EventsMovieClipProducer : MovieClipProducer
{
    private readonly IEventsWithOptionsQueue _eventsQueue;
    private readonly IEventsWithOptionsController _eventsController;

    public EventsMovieClipProducer(IBattle battle, IEventsWithOptionsQueue eventsQueue, IEventsWithOptionsController eventsController)
    {
        (_eventsQueue, _eventsController) = (eventsQueue, eventsController);
        battle.OnNewTurnStarted += TryCreateClipsForEvents;
    }

    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        TryCreateClipsForEvents();
        yield break;
    }

    private void TryCreateClipsForEvents()
    {
        for (var i = 0; i < _eventsQueue.eventsCount; i++)
            RegisterClip(new EventWithOptionsMovieClip(_eventsController, _eventsQueue, _eventsQueue.GetEventAt(i)));
    }
}
