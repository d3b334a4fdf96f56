using Microsoft.Xna.Framework;
using Myra.Graphics2D;

namespace MapRoom.Engine.Gui;

/// <summary>A frame's picture repeated from top to bottom, for patterns that must not be stretched.</summary>
public sealed class TiledFrame(string name) : IBrush
{
    public void Draw(RenderContext context, Rectangle dest, Color color)
    {
        var tile = Skin.Current.Frame(name);
        var count = Math.Max(1, (int)MathF.Round(dest.Height / (float)tile.Size.Y));
        for (var i = 0; i < count; i++)
        {
            var top = dest.Height * i / count;
            var bottom = dest.Height * (i + 1) / count;
            tile.Draw(context, new Rectangle(dest.X, dest.Y + top, dest.Width, bottom - top), color);
        }
    }
}
