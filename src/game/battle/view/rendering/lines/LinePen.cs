using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>
/// How a line is drawn, in pixels of the style: width of the ink and of the edge around it, length of dashes (0 for none).
/// </summary>
public readonly record struct LinePen(Vector4 Ink, float Width, float EdgeWidth = 0, float Dash = 0, float Lift = LinePen.OverTerrain)
{
    /// <summary>Depth biases: without them lines would sink into the terrain in the mountains.</summary>
    public const float OverTerrain = 0.006f, OverLines = 0.018f;

    private static readonly Vector4 DarkEdge = new(0.25f, 0.18f, 0.06f, 0.85f);

    /// <summary>An opaque colour "rrggbb" with premultiplied opacity.</summary>
    public static Vector4 Colour(int rgb, float opacity = 1) =>
        new(new Vector3(rgb >> 16, rgb >> 8 & 255, rgb & 255) / 255 * opacity, opacity);

    public void Draw(CellMesh<VertexPositionNormalTexture> lines, Effect effect, MapFrame frame)
    {
        var scale = frame.StyleScale;
        var half = Width * frame.StyleScale / 2;
        var reach = half + EdgeWidth * scale + 0.5f;
        effect.Set("ViewProjection", frame.ViewProjection)
            .Set("Ribbon", new Vector3(reach / frame.Focal, frame.Look.relief, Lift))
            .Set("Ink", Ink)
            .Set("Edge", DarkEdge * Ink.W)
            .Set("Width", new Vector4(reach, half, EdgeWidth * scale, Dash * scale / frame.PixelsPerUnit));
        lines.Draw(effect, frame.Visible);
    }
}
