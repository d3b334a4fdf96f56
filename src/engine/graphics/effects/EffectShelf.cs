using System.Reflection;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Creates effects from the GLSL files embedded in the given assemblies.</summary>
public sealed class EffectShelf(GraphicsDevice device, params Assembly[] sources) : IDisposable
{
    private readonly List<Effect> _effects = [];

    /// <summary>A new effect with its own parameters, from "vertex.vert" and "fragment.frag".</summary>
    public Effect Make(string vertex, string fragment)
    {
        var effect = new Effect(device, EffectPacker.Pack($"{vertex}-{fragment}", Read(vertex + ".vert"), Read(fragment + ".frag")));
        _effects.Add(effect);
        return effect;
    }

    public void Dispose()
    {
        foreach (var effect in _effects)
            effect.Dispose();
    }

    private string Read(string file)
    {
        var stream = sources.Select(source => source.GetManifestResourceStream(file)).FirstOrDefault(found => found != null)
            ?? throw new InvalidDataException($"No assembly carries the shader «{file}»");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }
}
