using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// One picture of an atlas by its name. Size in pixels at 100 %; the pivot runs from (0, 0), lower left, to (1, 1).
/// Controls and map renderers fetch the pixels by the picture's name; without a graphics device nobody does.
/// </summary>
public sealed record Sprite(string name, int width, int height, Vector2 pivot)
{
    /// <summary>The file with the pixels; several sprites may share one.</summary>
    public string Picture { get; init; } = name;
}
