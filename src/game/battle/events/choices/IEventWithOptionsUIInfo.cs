namespace MapRoom.Events;

/// <summary>The terms that the window of a choice shows.</summary>
public interface IEventWithOptionsUIInfo
{
    string headerId { get; }

    string descriptionId { get; }

    string GetOptionId(int optionNumber);
}
