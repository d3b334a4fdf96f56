namespace MapRoom.Events;

/// <summary>The terms that the window of a choice shows.</summary>
public interface IEventWithOptionsUIInfo
{
    string headerId { get; }

    string descriptionId { get; }

    string GetOptionId(int optionNumber);

    /// <summary>The resources and diplomacy points that the choice costs or brings, with their signs; empty if there are none.</summary>
    string GetOptionPrice(int optionNumber);
}
