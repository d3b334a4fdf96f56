namespace MapRoom.Engine.Graphics;

/// <summary>A colour with channels from 0 to 1, not premultiplied. Rules use it, so it does not depend on MonoGame.</summary>
public readonly record struct Rgba(float R, float G, float B, float A = 1)
{
    public static readonly Rgba White = new(1, 1, 1);
}
