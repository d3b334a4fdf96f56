namespace MapRoom.Events;

/// <summary>The countries that an event speaks of in one role.</summary>
public interface IEventSubject
{
    IReadOnlyList<IPlayer> countries { get; }

    string localizedNames { get; }
}
