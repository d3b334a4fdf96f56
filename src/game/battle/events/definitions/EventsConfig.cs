namespace MapRoom.Events;

/// <summary>The asset "configs/events_info".</summary>
public sealed record EventsConfig(EventParameters[] events);
