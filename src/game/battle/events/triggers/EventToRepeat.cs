namespace MapRoom.Events;

internal sealed class EventToRepeat(string eventId, int countryId, int turnsLeft)
{
    public string eventId { get; } = eventId;

    public int countryId { get; } = countryId;

    public int turnsLeft { get; set; } = turnsLeft;
}
