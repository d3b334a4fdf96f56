using FontStashSharp.RichText;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.TextureAtlases;

namespace MapRoom.Engine.Gui;

/// <summary>An icon inside a line of text, in the text's colour and a little apart from the word before it.</summary>
internal sealed class InlineIcon(Skin skin, string name) : IRenderable
{
    private const int Width = 20, Gap = 4, Drop = 2;
    private readonly TextureRegion _picture = skin.Atlas.Picture(name, Width);
    private readonly Point _indent = new(skin.Lengths.Of(Gap), skin.Lengths.Of(Drop));

    public Point Size => new(_picture.Size.X + _indent.X, _picture.Size.Y);

    public void Draw(FSRenderContext context, Vector2 position, Color color) =>
        context.DrawImage(_picture.Texture, _picture.Bounds, position + _indent.ToVector2(), Vector2.One, color);
}
