using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Small pictures in one texture, so that hundreds of them are one draw call.</summary>
public sealed class PictureAtlas : IDisposable
{
    private const int Gap = 2;

    private readonly int _size;

    private readonly Dictionary<string, Rectangle> _places = [];
    private Point _next;
    private int _rowHeight;

    public PictureAtlas(GraphicsDevice device, int size)
    {
        _size = size;
        Texture = new Texture2D(device, size, size);
        Add("white", new PixelPicture(4, 4, [.. Enumerable.Repeat(Color.White, 16)]));
        White = new Rectangle(1, 1, 2, 2);
    }

    public Texture2D Texture { get; }

    /// <summary>For plain surfaces; without its edge, which would mix with its neighbours.</summary>
    public Rectangle White { get; }

    public Rectangle this[string name] => _places.TryGetValue(name, out var place) ? place : throw Assets.Unknown.Name("map sprite", name, _places.Keys);

    public void Add(string name, PixelPicture picture)
    {
        if (_next.X + picture.Width > _size)
            (_next, _rowHeight) = (new Point(0, _next.Y + _rowHeight + Gap), 0);
        if (_next.Y + picture.Height > _size)
            throw new InvalidOperationException($"An atlas of {_size} pixels has no room for «{name}»; make it larger");
        var place = new Rectangle(_next.X, _next.Y, picture.Width, picture.Height);
        Texture.SetData(0, place, picture.Pixels, 0, picture.Pixels.Length);
        _places[name] = place;
        _next.X += picture.Width + Gap;
        _rowHeight = Math.Max(_rowHeight, picture.Height);
    }

    public void Dispose() => Texture.Dispose();
}
