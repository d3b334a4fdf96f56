namespace MapRoom.Events;

public sealed record EventSubject(IReadOnlyList<IPlayer> countries) : IEventSubject
{
    /// <summary>Stands for the user's country where an event's main country is named.</summary>
    public const int User = -1;

    /// <summary>A role that none of the event's effects needs.</summary>
    public static readonly EventSubject Nobody = new([]);

    public string localizedNames => string.Join(", ", countries.Select(player => player.country.localizedName));
}
