namespace MapRoom.Engine.Graphics;

/// <summary>A moment of a clip at which something happens.</summary>
public sealed record SolidMarker(float time, string @event);
