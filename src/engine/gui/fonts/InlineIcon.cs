using FontStashSharp.RichText;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.TextureAtlases;

namespace MapRoom.Engine.Gui;

/// <summary>An icon inside a line of text, in the text's colour.</summary>
internal sealed class InlineIcon(TextureRegion region, int drop) : IRenderable
{
    public const int Width = 17, Drop = 3;

    public Point Size => region.Size;

    public void Draw(FSRenderContext context, Vector2 position, Color color) =>
        context.DrawImage(region.Texture, region.Bounds, position + new Vector2(0, drop), Vector2.One, color);
}
