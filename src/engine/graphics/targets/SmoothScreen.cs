using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// Smooths the edges of solid things with a filter over the finished picture: multisampling cannot be had everywhere, and costs
/// half the frame where the processor draws. Lines, coasts and letters smooth their own edges.
/// </summary>
public sealed class SmoothScreen(GraphicsDevice device, EffectShelf effects) : IDisposable
{
    /// <summary>For solid things: takes the alpha out of the picture, by which the filter finds them.</summary>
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

    /// <summary>Sets the target; what is drawn now appears on the screen with <see cref="Show"/>.</summary>
    public void Begin(int width, int height)
    {
        if (_target?.Width != width || _target.Height != height)
            Release();
        _target ??= new RenderTarget2D(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8, 0, RenderTargetUsage.DiscardContents);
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
        device.Use(BlendState.Opaque, DepthStencilState.None);
        _soften.Set("Picture", _target!).Set("Texel", new Vector2(1f / _target!.Width, 1f / _target.Height)).Apply();
        device.DrawUserPrimitives(PrimitiveType.TriangleStrip, Corners, 0, 2);
    }

    public void Dispose() => Release();
}
