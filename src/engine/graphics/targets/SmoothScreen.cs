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
    private RenderTarget2D? _smooth, _plain, _target;

    /// <summary>Sets the target; what is drawn now appears on the screen with <see cref="Show"/>. A plain one takes half the time.</summary>
    public void Begin(int width, int height, bool isPlain)
    {
        _target = isPlain ? Resize(ref _plain, width, height, 0) : Resize(ref _smooth, width, height, Samples);
        device.SetRenderTarget(_target);
    }

    /// <summary>Gives the memory back while nothing solid is seen.</summary>
    public void Release()
    {
        _smooth?.Dispose();
        _plain?.Dispose();
        _smooth = _plain = _target = null;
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

    private RenderTarget2D Resize(ref RenderTarget2D? target, int width, int height, int samples)
    {
        if (target?.Width == width && target.Height == height)
            return target;
        target?.Dispose();
        return target = new RenderTarget2D(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8, samples, RenderTargetUsage.DiscardContents);
    }
}
