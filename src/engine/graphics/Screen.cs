using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>The drawing surface. On the headless host it has a size but no graphics device.</summary>
public sealed class Screen(int width, int height, GraphicsDevice? device)
{
    /// <summary>The clear colour.</summary>
    public static readonly Color Backdrop = new(0x14, 0x1b, 0x18);

    private readonly List<IWorldView> _worlds = [];

    /// <summary>Raised after the size has changed.</summary>
    public event Action? SizeChanged;

    public int Width { get; private set; } = width;
    public int Height { get; private set; } = height;
    public GraphicsDevice? Device => device;

    /// <summary>The graphics memory; null when the driver does not tell.</summary>
    public int? GraphicsMegabytes { get; init; }

    /// <summary>Worlds are drawn below the GUI, in the order in which they were added.</summary>
    public void Add(IWorldView world) => _worlds.Add(world);

    public void Remove(IWorldView world) => _worlds.Remove(world);

    public void DrawWorlds(GraphicsDevice target)
    {
        // Otherwise MonoGame clears the back buffer whenever it is bound again.
        target.PresentationParameters.RenderTargetUsage = RenderTargetUsage.PreserveContents;
        foreach (var world in _worlds)
            world.Prepare(target);
        target.SetRenderTarget(null);
        target.Clear(Backdrop);
        foreach (var world in _worlds)
            world.Draw(target);
    }

    public void Resize(int width, int height)
    {
        if (width == Width && height == Height)
            return;
        Width = width;
        Height = height;
        SizeChanged?.Invoke();
    }
}
