using System.Runtime.CompilerServices;
using MapRoom.Engine.Assets;
using MapRoom.Engine.Graphics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra.Graphics2D;
using Myra.Graphics2D.TextureAtlases;
using Pixel = System.Numerics.Vector4;

namespace MapRoom.Engine.Gui;

/// <summary>
/// The GUI's texture atlas. Each picture is stored at its screen size, because the GUI draws with point sampling. Frames are packed
/// at start-up, icons and flags on first use of a size.
/// </summary>
public sealed class SpriteAtlas : IDisposable
{
    private const int SheetSize = 2048, ShadeSteps = 1024;
    private readonly SpriteFiles _files;
    private readonly float _scale;
    private readonly List<AtlasSheet> _sheets = [];
    private readonly Dictionary<(string, int, bool), TextureRegion> _pictures = [];

    public SpriteAtlas(ContentFolder content, float scale, GraphicsDevice? device)
    {
        _files = new SpriteFiles(content);
        _scale = scale;
        Device = device;
        AddSheet();
        Frames["white"] = Place(Bitmap.Filled(4, 4, static _ => Pixel.One));
        Frames["shade"] = Place(Bitmap.Filled(ShadeSteps, 1, Shade));
        Frames["shade_up"] = Place(Bitmap.Filled(1, ShadeSteps, static y => Shade(ShadeSteps - y)));
        AddFrames();
    }

    public TextureRegionAtlas Frames { get; } = new();

    /// <summary>Null on the headless host.</summary>
    public GraphicsDevice? Device { get; }

    /// <summary>An icon or flag, so many pixels wide at 100 %.</summary>
    public TextureRegion Picture(string name, int width, bool grey = false)
    {
        if (_pictures.TryGetValue((name, width, grey), out var known))
            return known;
        if (Device == null)
            return _pictures[(name, width, grey)] = Measured(name, width);
        var pixels = Round(width);
        var bitmap = _files.Load(name, pixels);
        bitmap = bitmap.Resize(pixels, (int)MathF.Round((float)pixels * bitmap.Height / bitmap.Width));
        return _pictures[(name, width, grey)] = Place(grey ? bitmap.ToGrey() : bitmap);
    }

    public void Dispose()
    {
        if (Device != null)
            _sheets.ForEach(static sheet => sheet.Texture.Dispose());
    }

    private void AddFrames()
    {
        var frames = _files.Frames.OrderBy(name => _files.FrameSize(name).Height).ToArray();
        var bitmaps = Device != null ? frames.AsParallel().AsOrdered().Select(FrameBitmap).ToArray() : null;
        for (var i = 0; i < frames.Length; i++)
            Frames[frames[i]] = Frame(bitmaps == null ? Region(Bounds(frames[i])) : Place(bitmaps[i]), _files.FrameCorners(frames[i]));
    }

    private int Round(float length) => (int)MathF.Round(length * _scale);

    private Bitmap FrameBitmap(string name)
    {
        var (width, height) = _files.FrameSize(name);
        return _files.Load(name, Round(width)).Resize(Round(width), Round(height));
    }

    private Rectangle Bounds(string frame)
    {
        var (width, height) = _files.FrameSize(frame);
        return new Rectangle(0, 0, Round(width), Round(height));
    }

    /// <summary>Without a device only the size matters, so the file's header is enough.</summary>
    private TextureRegion Measured(string name, int width)
    {
        var (fileWidth, fileHeight) = _files.SizeOf(name);
        var pixels = Round(width);
        return Region(new Rectangle(0, 0, pixels, (int)MathF.Round((float)pixels * fileHeight / fileWidth)));
    }

    private TextureRegion Frame(TextureRegion picture, Thickness corners) => corners.Left + corners.Top == 0
        ? picture
        : new NinePatchRegion(picture.Texture, picture.Bounds,
            new Thickness(Round(corners.Left), Round(corners.Top), Round(corners.Right), Round(corners.Bottom)));

    private TextureRegion Region(Rectangle place) => new(_sheets[^1].Texture, place);

    private TextureRegion Place(Bitmap bitmap)
    {
        var place = _sheets[^1].FindPlace(bitmap.Width, bitmap.Height) ?? AddSheet().FindPlace(bitmap.Width, bitmap.Height)
            ?? throw new InvalidOperationException(
                $"A picture of {bitmap.Width}x{bitmap.Height} pixels is too large for the interface's textures.");
        var region = Region(place);
        if (Device != null)
            region.Texture.SetData(0, place, bitmap.ToColors(), 0, bitmap.Width * bitmap.Height);
        return region;
    }

    private AtlasSheet AddSheet()
    {
        var sheet = new AtlasSheet(Device != null ? new Texture2D(Device, SheetSize, SheetSize) : StandIn(), SheetSize);
        _sheets.Add(sheet);
        return sheet;
    }

    /// <summary>Dark at the left, clear at the right: the ground of controls over a picture.</summary>
    private static Pixel Shade(int x) =>
        new Color(0x14, 0x1b, 0x18).ToVector4().ToNumerics() * MathHelper.SmoothStep(0, 0.97f, 1.6f * (1 - (float)x / ShadeSteps));

    /// <summary>Myra's regions need a texture object; without a graphics device it is never read.</summary>
    private static Texture2D StandIn()
    {
        var texture = (Texture2D)RuntimeHelpers.GetUninitializedObject(typeof(Texture2D));
        GC.SuppressFinalize(texture);
        return texture;
    }
}
