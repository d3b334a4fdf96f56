using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.BattleView;

/// <summary>
/// A top-down render target of the ground in view. Red holds shadows (from one half up they also fall on bases), green the enemy's
/// fighter cover, blue lightened provinces and alpha marked ones. It reaches beyond the screen, so that a moving camera needs a
/// new one only now and then.
/// </summary>
public sealed class ViewMask(GraphicsDevice device) : IDisposable
{
    private const int Size = 1024;
    private const float Margin = 0.1f, LargestExcess = 1.6f;

    public GroundRect Area { get; private set; }
    public RenderTarget2D Texture { get; } = new(device, Size, Size, mipMap: false, SurfaceFormat.Color, DepthFormat.None, 0,
        RenderTargetUsage.PreserveContents);

    /// <summary>Moves the area when the view leaves it or has become much smaller; tells whether it did.</summary>
    public bool Follow(GroundRect visible)
    {
        var wanted = visible.Grow(visible.Width * Margin);
        if (Area.Contains(visible) && Area.Width < LargestExcess * wanted.Width)
            return false;
        Area = wanted;
        return true;
    }

    /// <summary>Binds and clears the render target, with max blending.</summary>
    public void BeginPaint()
    {
        device.SetRenderTarget(Texture);
        device.Clear(Color.Transparent);
        device.Use(DeviceStates.Highest, DepthStencilState.None);
    }

    public void Dispose() => Texture.Dispose();
}
