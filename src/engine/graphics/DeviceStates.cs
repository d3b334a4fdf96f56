using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Short words for the states that nearly every picture needs.</summary>
public static class DeviceStates
{
    /// <summary>Keeps the larger value of each channel: what overlaps does not add up.</summary>
    public static readonly BlendState Highest = new()
    {
        ColorSourceBlend = Blend.One,
        ColorDestinationBlend = Blend.One,
        ColorBlendFunction = BlendFunction.Max,
        AlphaSourceBlend = Blend.One,
        AlphaDestinationBlend = Blend.One,
        AlphaBlendFunction = BlendFunction.Max,
    };

    private const int Samplers = 4;

    public static void Use(this GraphicsDevice device, BlendState blend, DepthStencilState depth, RasterizerState? culling = null)
    {
        device.BlendState = blend;
        device.DepthStencilState = depth;
        device.RasterizerState = culling ?? RasterizerState.CullNone;
        for (var i = 0; i < Samplers; i++)
            device.SamplerStates[i] = SamplerState.LinearClamp;
    }
}
