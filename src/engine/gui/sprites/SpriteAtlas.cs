using System.Runtime.CompilerServices;
using MapRoom.Engine.Assets;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra.Graphics2D;
using Myra.Graphics2D.TextureAtlases;
using Pixel = System.Numerics.Vector4;

namespace MapRoom.Engine.Gui;

/// <summary>
/// One texture for the whole interface. Every picture is stored at the size it has on the screen, because the interface
/// draws without smoothing. Frames are packed at the start, icons and flags when a size is first asked for.
/// </summary>
public sealed class SpriteAtlas : IDisposable
{
    private const int Gap = 1, ShadeSteps = 1024;
    private readonly SpriteFiles _files;
    private readonly float _scale;
    private readonly Texture2D _texture;
    private readonly int _size;
    private readonly Dictionary<(string, int, bool), TextureRegion> _pictures = [];
    private Point _next;
    private int _shelfHeight;

    public SpriteAtlas(ContentFolder content, float scale, GraphicsDevice? device)
    {
        _files = new SpriteFiles(content);
        _scale = scale;
        Device = device;
        _size = scale <= 1.5f ? 2048 : 4096;
        _texture = device != null ? new Texture2D(device, _size, _size) : StandIn();
        Frames["white"] = new TextureRegion(_texture, Place(Bitmap.Filled(4, 4, static _ => Pixel.One)));
        Frames["shade"] = new TextureRegion(_texture, Place(Bitmap.Filled(ShadeSteps, 1, Shade)));
        Frames["shade_up"] = new TextureRegion(_texture, Place(Bitmap.Filled(1, ShadeSteps, static y => Shade(ShadeSteps - y))));
        AddFrames();
    }

    public TextureRegionAtlas Frames { get; } = new();

    /// <summary>Null without a window.</summary>
    public GraphicsDevice? Device { get; }

    /// <summary>An icon or flag, so many pixels wide at 100 %.</summary>
    public TextureRegion Picture(string name, int width, bool grey = false)
    {
        if (_pictures.TryGetValue((name, width, grey), out var known))
            return known;
        if (Device == null)
            return _pictures[(name, width, grey)] = Measured(name, width);
        var bitmap = _files.Load(name, _scale);
        var pixels = Round(width);
        bitmap = bitmap.Resize(pixels, (int)MathF.Round((float)pixels * bitmap.Height / bitmap.Width));
        return _pictures[(name, width, grey)] = new TextureRegion(_texture, Place(grey ? bitmap.ToGrey() : bitmap));
    }

    public void Dispose()
    {
        if (Device != null)
            _texture.Dispose();
    }

    private void AddFrames()
    {
        var frames = _files.Frames.OrderBy(name => _files.FrameSize(name).Height).ToArray();
        var bitmaps = Device != null ? frames.AsParallel().AsOrdered().Select(FrameBitmap).ToArray() : null;
        for (var i = 0; i < frames.Length; i++)
            Frames[frames[i]] = Frame(bitmaps == null ? Bounds(frames[i]) : Place(bitmaps[i]), _files.FrameCorners(frames[i]));
    }

    private int Round(float length) => (int)MathF.Round(length * _scale);

    private Bitmap FrameBitmap(string name)
    {
        var (width, height) = _files.FrameSize(name);
        return _files.Load(name, _scale).Resize(Round(width), Round(height));
    }

    private Rectangle Bounds(string frame)
    {
        var (width, height) = _files.FrameSize(frame);
        return new Rectangle(0, 0, Round(width), Round(height));
    }

    /// <summary>Without a device only the size matters: reading the file's head is enough.</summary>
    private TextureRegion Measured(string name, int width)
    {
        var (fileWidth, fileHeight) = _files.SizeOf(name);
        var pixels = Round(width);
        return new TextureRegion(_texture, new Rectangle(0, 0, pixels, (int)MathF.Round((float)pixels * fileHeight / fileWidth)));
    }

    private TextureRegion Frame(Rectangle place, Thickness corners) => corners.Left + corners.Top == 0
        ? new TextureRegion(_texture, place)
        : new NinePatchRegion(_texture, place, new Thickness(Round(corners.Left), Round(corners.Top), Round(corners.Right), Round(corners.Bottom)));

    private Rectangle Place(Bitmap bitmap)
    {
        if (_next.X + bitmap.Width > _size)
            (_next, _shelfHeight) = (new Point(0, _next.Y + _shelfHeight + Gap), 0);
        if (_next.Y + bitmap.Height > _size)
            throw new InvalidOperationException("The interface's texture is full.");
        var place = new Rectangle(_next.X, _next.Y, bitmap.Width, bitmap.Height);
        _next.X += bitmap.Width + Gap;
        _shelfHeight = Math.Max(_shelfHeight, bitmap.Height);
        if (Device != null)
            _texture.SetData(0, place, bitmap.ToColors(), 0, bitmap.Width * bitmap.Height);
        return place;
    }

    /// <summary>Dark at the left, clear at the right: the ground of controls over a picture.</summary>
    private static Pixel Shade(int x) =>
        new Color(0x14, 0x1b, 0x18).ToVector4().ToNumerics() * MathHelper.SmoothStep(0, 0.97f, 1.6f * (1 - (float)x / ShadeSteps));

    /// <summary>Regions need a texture object; without a graphics device nobody reads it.</summary>
    private static Texture2D StandIn()
    {
        var texture = (Texture2D)RuntimeHelpers.GetUninitializedObject(typeof(Texture2D));
        GC.SuppressFinalize(texture);
        return texture;
    }
}
