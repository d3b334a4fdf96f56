namespace MapRoom.Events;

public sealed record EventGroupParameters(EventGroup eventGroup, float weight);
