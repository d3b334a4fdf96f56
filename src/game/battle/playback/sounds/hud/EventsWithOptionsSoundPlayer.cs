using MapRoom.Events;

namespace MapRoom.Playback;

public sealed class EventsWithOptionsSoundPlayer : BaseObject
{
    public EventsWithOptionsSoundPlayer(ISoundsPlayer soundsPlayer, IEventsWithOptionsController events)
    {
        events.OnShown += () => soundsPlayer.PlaySound("event_with_choice");
        events.OnOptionChosen += () => soundsPlayer.PlaySound("event_choose_click");
    }
}
