namespace MapRoom.Events;

/// <summary>The terms that the window of a choice shows.</summary>
public interface IEventWithOptionsUIInfo
{
    string headerId { get; }

    string descriptionId { get; }

    string GetOptionId(int optionNumber);

    /// <summary>What the choice costs or brings at once, in signs and numbers; empty if it is nothing that can be spent.</summary>
    string GetOptionPrice(int optionNumber);
}
