using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>One texture that fills with pictures. They stand on shelves, each beside others of about its own height.</summary>
/// <param name="gap">Free pixels between pictures. Those that are drawn smoothed need two.</param>
public sealed class AtlasSheet(Texture2D texture, int size, int gap = 1)
{
    private readonly List<Shelf> _shelves = [];
    private int _end;

    public Texture2D Texture => texture;

    /// <summary>Null when there is no room left.</summary>
    public Rectangle? FindPlace(int width, int height)
    {
        if (width > size)
            return null;
        var shelf = _shelves.Find(shelf => shelf.End + width <= size && height <= shelf.Height && shelf.Height <= 2 * height)
            ?? AddShelf(height);
        if (shelf == null)
            return null;
        var place = new Rectangle(shelf.End, shelf.Top, width, height);
        shelf.End += width + gap;
        return place;
    }

    private Shelf? AddShelf(int height)
    {
        if (_end + height > size)
            return null;
        var shelf = new Shelf(_end, height);
        _shelves.Add(shelf);
        _end += height + gap;
        return shelf;
    }

    private sealed class Shelf(int top, int height)
    {
        public int Top => top;
        public int Height => height;
        public int End { get; set; }
    }
}
