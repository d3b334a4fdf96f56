using System.Numerics;

namespace MapRoom.Baker;

/// <summary>Turns map pixels (y to the south) into places of the flat map and of the world (y to the north).</summary>
public sealed class MapSpace(MapDrawing drawing)
{
    public const int PixelsPerUnit = 100, TerrainScale = 2;

    public Vector2 ToPlane(Vector2 pixel) => new Vector2(pixel.X - drawing.Width / 2f, drawing.Height / 2f - pixel.Y) / PixelsPerUnit;

    public Vector2 ToWorld(Vector2 pixel) => ToPlane(pixel) * TerrainScale;

    public Vector2 ToPixel(Vector2 world) =>
        new Vector2(world.X, -world.Y) * PixelsPerUnit / TerrainScale + new Vector2(drawing.Width, drawing.Height) / 2;
}
