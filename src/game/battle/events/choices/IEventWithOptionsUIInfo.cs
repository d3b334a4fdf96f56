namespace MapRoom.Events;

/// <summary>The terms that the window of a choice shows.</summary>
public interface IEventWithOptionsUIInfo
{
    string headerId { get; }

    string descriptionId { get; }

    string GetOptionId(int optionNumber);

    /// <summary>What the choice costs or brings in resources, diplomacy points and readiness, with signs; empty if nothing.</summary>
    string GetOptionPrice(int optionNumber);
}
