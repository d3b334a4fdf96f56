using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// Draws with four samples a pixel by way of a target, as a multisampled window cannot be had everywhere. It is for solid
/// things only: lines, coasts and letters smooth their own edges.
/// </summary>
public sealed class SmoothScreen(GraphicsDevice device) : IDisposable
{
    private const int Samples = 4;

    private readonly SpriteBatch _batch = new(device);
    private RenderTarget2D? _target;

    /// <summary>Sets the target; what is drawn now appears on the screen with <see cref="Show"/>.</summary>
    public void Begin(int width, int height)
    {
        if (_target?.Width != width || _target.Height != height)
        {
            _target?.Dispose();
            _target = new RenderTarget2D(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8, Samples, RenderTargetUsage.DiscardContents);
        }
        device.SetRenderTarget(_target);
    }

    /// <summary>Gives the memory back while nothing solid is seen.</summary>
    public void Release()
    {
        _target?.Dispose();
        _target = null;
    }

    public void Show()
    {
        _batch.Begin(SpriteSortMode.Deferred, BlendState.Opaque, SamplerState.PointClamp);
        _batch.Draw(_target, Vector2.Zero, Color.White);
        _batch.End();
    }

    public void Dispose()
    {
        Release();
        _batch.Dispose();
    }
}
