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

    /// <summary>Readies the effect for the next draw call.</summary>
    public static void Apply(this Effect effect) => effect.CurrentTechnique.Passes[0].Apply();
}
