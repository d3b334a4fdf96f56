using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// A named picture of an atlas, without its pixels: renderers look those up by name. The size is in pixels at 100 %; the pivot runs
/// from (0, 0), lower left, to (1, 1).
/// </summary>
public sealed record Sprite(string name, int width, int height, Vector2 pivot)
{
    /// <summary>The file with the pixels; several sprites may share one.</summary>
    public string Picture { get; init; } = name;
}
