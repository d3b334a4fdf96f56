namespace MapRoom.Engine.Graphics;

/// <summary>A place on a part where an effect appears, and where it points.</summary>
public sealed record SolidPoint(string part, float[] position, float[] direction);
