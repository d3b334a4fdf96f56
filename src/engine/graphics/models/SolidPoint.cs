namespace MapRoom.Engine.Graphics;

/// <summary>An attachment point for effects, with its direction.</summary>
public sealed record SolidPoint(string part, float[] position, float[] direction);
