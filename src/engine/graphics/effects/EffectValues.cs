using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Fluent setters for effect parameters.</summary>
public static class EffectValues
{
    public static Effect Set(this Effect effect, string name, float value)
    {
        effect.Parameters[name].SetValue(value);
        return effect;
    }

    public static Effect Set(this Effect effect, string name, Vector2 value)
    {
        effect.Parameters[name].SetValue(value);
        return effect;
    }

    public static Effect Set(this Effect effect, string name, Vector3 value)
    {
        effect.Parameters[name].SetValue(value);
        return effect;
    }

    public static Effect Set(this Effect effect, string name, Vector4 value)
    {
        effect.Parameters[name].SetValue(value);
        return effect;
    }

    public static Effect Set(this Effect effect, string name, Matrix4x4 value)
    {
        effect.Parameters[name].SetValue(value);
        return effect;
    }

    public static Effect Set(this Effect effect, string name, Texture value)
    {
        effect.Parameters[name].SetValue(value);
        return effect;
    }

    /// <summary>
    /// Readies the effect for the next draw call. MonoGame binds a texture only when it differs from the one that it remembers, but
    /// creating another texture, such as a page of glyphs after a resize, replaces a binding behind its back. So it has to forget them.
    /// </summary>
    public static void Apply(this Effect effect)
    {
        var textures = effect.GraphicsDevice.Textures;
        for (var i = 0; i < DeviceStates.Samplers; i++)
            textures[i] = null;
        effect.CurrentTechnique.Passes[0].Apply();
    }
}
