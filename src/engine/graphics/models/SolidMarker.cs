namespace MapRoom.Engine.Graphics;

/// <summary>An animation event of a clip.</summary>
public sealed record SolidMarker(float time, string @event);
