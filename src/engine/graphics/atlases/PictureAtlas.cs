using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Packs small pictures into one texture, so that hundreds of them take one draw call.</summary>
public sealed class PictureAtlas : IDisposable
{
    private const int Gap = 2;
    private readonly AtlasSheet _sheet;
    private readonly Dictionary<string, Rectangle> _places = [];

    public PictureAtlas(GraphicsDevice device, int size)
    {
        _sheet = new AtlasSheet(new Texture2D(device, size, size), size, Gap);
        Add("white", new PixelPicture(4, 4, [.. Enumerable.Repeat(Color.White, 16)]));
        var white = _places["white"];
        white.Inflate(-1, -1);
        White = white;
    }

    public Texture2D Texture => _sheet.Texture;

    /// <summary>A solid white region, inset so that filtering does not bleed from its neighbours.</summary>
    public Rectangle White { get; }

    public IEnumerable<string> Names => _places.Keys;

    public Rectangle this[string name] =>
        _places.TryGetValue(name, out var place) ? place : throw Assets.Unknown.Name("map sprite", name, _places.Keys);

    public void Add(string name, PixelPicture picture)
    {
        if (_sheet.FindPlace(picture.Width, picture.Height) is not { } place)
            throw new InvalidOperationException($"An atlas of {Texture.Width} pixels has no room for «{name}»; make it larger");
        Texture.SetData(0, place, picture.Pixels, 0, picture.Pixels.Length);
        _places[name] = place;
    }

    public void Dispose() => Texture.Dispose();
}
