using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Blend and depth-stencil states that the renderers share.</summary>
public static class DeviceStates
{
    /// <summary>Max blending, so that overlaps do not accumulate.</summary>
    public static readonly BlendState Highest = new()
    {
        ColorSourceBlend = Blend.One,
        ColorDestinationBlend = Blend.One,
        ColorBlendFunction = BlendFunction.Max,
        AlphaSourceBlend = Blend.One,
        AlphaDestinationBlend = Blend.One,
        AlphaBlendFunction = BlendFunction.Max,
    };

    /// <summary>Darkens the destination. With <see cref="OncePerPixel"/> overlapping shadows do not accumulate.</summary>
    public static readonly BlendState Darken = new()
    {
        ColorSourceBlend = Blend.Zero,
        ColorDestinationBlend = Blend.BlendFactor,
        AlphaSourceBlend = Blend.Zero,
        AlphaDestinationBlend = Blend.One,
        BlendFactor = new Color(0.6f, 0.6f, 0.6f),
    };

    /// <summary>Needs a render target with a stencil buffer.</summary>
    public static readonly DepthStencilState OncePerPixel = new()
    {
        DepthBufferEnable = false,
        StencilEnable = true,
        StencilFunction = CompareFunction.Equal,
        StencilPass = StencilOperation.Increment,
    };

    /// <summary>No effect has more.</summary>
    public const int Samplers = 5;

    public static void Use(this GraphicsDevice device, BlendState blend, DepthStencilState depth, RasterizerState? culling = null)
    {
        device.BlendState = blend;
        device.DepthStencilState = depth;
        device.RasterizerState = culling ?? RasterizerState.CullNone;
        for (var i = 0; i < Samplers; i++)
            device.SamplerStates[i] = SamplerState.LinearClamp;
    }
}
