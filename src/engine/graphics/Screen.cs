using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>The drawing surface, known to everybody who draws or measures. On the host without a window it has a size but no device.</summary>
public sealed class Screen(int width, int height, GraphicsDevice? device)
{
    private readonly List<IWorldView> _worlds = [];

    /// <summary>Raised after the size has changed.</summary>
    public event Action? SizeChanged;

    public int Width { get; private set; } = width;
    public int Height { get; private set; } = height;
    public GraphicsDevice? Device => device;

    /// <summary>What is drawn below the windows, first one first.</summary>
    public IReadOnlyList<IWorldView> Worlds => _worlds;

    public void Add(IWorldView world) => _worlds.Add(world);

    public void Remove(IWorldView world) => _worlds.Remove(world);

    public void Resize(int width, int height)
    {
        if (width == Width && height == Height)
            return;
        (Width, Height) = (width, height);
        SizeChanged?.Invoke();
    }
}
