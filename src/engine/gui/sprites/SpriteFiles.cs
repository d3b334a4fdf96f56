using MapRoom.Engine.Assets;
using Myra.Graphics2D;
using StbImageSharp;

namespace MapRoom.Engine.Gui;

/// <summary>Finds a picture by its name among the content's single files and knows its size at 100 %.</summary>
internal sealed class SpriteFiles
{
    private const string Slices = "sprites/ui/slices";
    private static readonly string[] SmallFolders = ["sprites/icons/", "sprites/tasks/", "sprites/ui/1x/", "sprites/flags/1x/"];
    private static readonly string[] LargeFolders = ["sprites/large_icons/", "sprites/ui/2x/", "sprites/flags/2x/"];
    private readonly Dictionary<string, string> _small, _large;
    private readonly Dictionary<string, FrameSlices> _slices;

    public SpriteFiles(ContentFolder content)
    {
        _small = Collect(content, SmallFolders, ".png");
        foreach (var (name, file) in Collect(content, ["sprites/art/"], ".jpg"))
            _small.Add(name, file);
        _large = Collect(content, LargeFolders, ".png");
        _slices = Json.Read<Dictionary<string, FrameSlices>>(content, Slices);
    }

    /// <summary>The nine-slice pictures: windows, plates, buttons.</summary>
    public IEnumerable<string> Frames => _slices.Keys;

    /// <summary>The sharpest source: the small file only where it fits exactly.</summary>
    public Bitmap Load(string name, int width) =>
        Bitmap.Load(_large.TryGetValue(name, out var large) && SizeOf(name).Width != width ? large : Small(name));

    /// <summary>Reads the file's header only.</summary>
    public (int Width, int Height) SizeOf(string name)
    {
        using var file = File.OpenRead(Small(name));
        return ImageInfo.FromStream(file) is { } head ? (head.Width, head.Height) : throw new InvalidDataException($"{name} is no picture");
    }

    public (int Width, int Height) FrameSize(string name) => (_slices[name].w, _slices[name].h);

    public Thickness FrameCorners(string name) => new(_slices[name].left, _slices[name].top, _slices[name].right, _slices[name].bottom);

    private string Small(string name) => _small.TryGetValue(name, out var small) ? small : throw Unknown.Name("picture", name, _small.Keys);

    private static Dictionary<string, string> Collect(ContentFolder content, string[] folders, string extension) =>
        folders.SelectMany(folder => content.List(folder, extension))
            .ToDictionary(address => Path.GetFileName(address), address => content.Get(address, extension));
}
