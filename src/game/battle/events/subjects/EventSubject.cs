namespace MapRoom.Events;

/// <param name="countries">Whom the event concerns.</param>
/// <param name="ourName">How the report calls the user's own country, in place of its name.</param>
public sealed record EventSubject(IReadOnlyList<IPlayer> countries, string ourName) : IEventSubject
{
    /// <summary>Stands for the user's country where an event's main country is named.</summary>
    public const int User = -1;

    /// <summary>The term of the name that the user's country has in reports.</summary>
    public const string OurNameTerm = "events/ID_OUR_COUNTRY";

    /// <summary>A role that none of the event's effects needs.</summary>
    public static readonly EventSubject Nobody = new([], "");

    public string localizedNames => string.Join(", ", countries.Select(NameOf));

    private string NameOf(IPlayer player) => player.controllerType == PlayerControllerType.Manual ? ourName : player.country.localizedName;
}
