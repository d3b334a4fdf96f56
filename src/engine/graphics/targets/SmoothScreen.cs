using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// Post-process anti-aliasing for models. MSAA is not available everywhere and halves the frame rate of software rendering. Lines,
/// coasts and glyphs anti-alias themselves.
/// </summary>
public sealed class SmoothScreen(GraphicsDevice device, EffectShelf effects) : IDisposable
{
    /// <summary>Models write zero alpha, which is how the filter finds them.</summary>
    public static readonly BlendState Solid = new()
    {
        ColorSourceBlend = Blend.One,
        ColorDestinationBlend = Blend.InverseSourceAlpha,
        AlphaSourceBlend = Blend.Zero,
        AlphaDestinationBlend = Blend.InverseSourceAlpha,
    };

    private static readonly VertexPosition[] Corners = [new(new(-1, -1, 0)), new(new(-1, 1, 0)), new(new(1, -1, 0)), new(new(1, 1, 0))];

    private readonly Effect _soften = effects.Make("screen", "soften");
    private RenderTarget2D? _target;

    /// <summary>Binds the off-screen target; <see cref="Show"/> resolves it to the screen.</summary>
    public void Begin(int width, int height)
    {
        if (_target?.Width != width || _target.Height != height)
            Release();
        _target ??= new RenderTarget2D(device, width, height, mipMap: false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8, 0,
            RenderTargetUsage.DiscardContents);
        device.SetRenderTarget(_target);
    }

    /// <summary>Frees the render target while no model is visible.</summary>
    public void Release()
    {
        _target?.Dispose();
        _target = null;
    }

    public void Show()
    {
        device.Use(BlendState.Opaque, DepthStencilState.None);
        _soften.Set("Picture", _target!).Set("Texel", new Vector2(1f / _target!.Width, 1f / _target.Height)).Apply();
        device.DrawUserPrimitives(PrimitiveType.TriangleStrip, Corners, 0, 2);
    }

    public void Dispose() => Release();
}
