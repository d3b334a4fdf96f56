namespace MapRoom.Events;

public delegate void EventOptionChosen(int optionNumber);

public interface IEventWithOptionsView : IDisposable
{
    /// <summary>The window has closed by then.</summary>
    event EventOptionChosen OnOptionChosen;

    void Show(IEventWithOptionsUIInfo eventInfo);
}
