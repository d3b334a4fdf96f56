using MapRoom.Playback;

namespace MapRoom.Events;

public interface IEventWithOptionsModel
{
    void SetEventInfo(IEventInfo eventInfo);

    /// <summary>Answers the event that was set last, and tells what came of it.</summary>
    INotificationUIInfo ApplyOption(int optionNumber);
}
