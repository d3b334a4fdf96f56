using System.Text;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// Packs a GLSL 1.20 vertex and fragment shader into the MGFX container that <see cref="Effect"/> reads, so that no effect compiler
/// is needed. Supports uniforms of the types float, vec2 to vec4, mat4 and sampler2D, and the attributes Position, Normal, Color and
/// TexCoord. MonoGame uses row vectors: write v * ViewProjection.
/// </summary>
internal static class EffectPacker
{
    private const byte ContainerVersion = 11, OpenGl = 0;

    public static byte[] Pack(string name, string vertexText, string fragmentText)
    {
        GlslStage[] stages = [new(vertexText, isVertex: true), new(fragmentText, isVertex: false)];
        var uniforms = stages.SelectMany(stage => stage.Values.Select(value => value.Uniform).Concat(stage.Samplers)).Distinct().ToList();
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        WriteHead(writer, Hash(name + stages[0].Code + stages[1].Code));
        writer.Write(stages.Length);
        foreach (var stage in stages)
            WriteValues(writer, stage, uniforms);
        writer.Write(stages.Length);
        foreach (var stage in stages)
            WriteStage(writer, name, stage, uniforms);
        writer.Write(uniforms.Count);
        foreach (var uniform in uniforms)
            WriteUniform(writer, uniform);
        WriteTechnique(writer);
        return stream.ToArray();
    }

    /// <summary>MonoGame caches programs by this key, so it must differ for different sources.</summary>
    private static void WriteHead(BinaryWriter writer, int key)
    {
        writer.Write("MGFX"u8);
        writer.Write(ContainerVersion);
        writer.Write(OpenGl);
        writer.Write(key);
    }

    private static void WriteValues(BinaryWriter writer, GlslStage stage, List<GlslUniform> uniforms)
    {
        writer.Write(stage.Array);
        writer.Write((short)(stage.Registers * 16));
        writer.Write(stage.Values.Count);
        foreach (var (uniform, register) in stage.Values)
        {
            writer.Write(uniforms.IndexOf(uniform));
            writer.Write((ushort)(register * 16));
        }
    }

    private static void WriteStage(BinaryWriter writer, string name, GlslStage stage, List<GlslUniform> uniforms)
    {
        writer.Write(stage.IsVertex);
        writer.Write(name);
        writer.Write("main");
        writer.Write(stage.Code.Length);
        writer.Write(Encoding.ASCII.GetBytes(stage.Code));
        WriteSamplers(writer, stage, uniforms);
        writer.Write([1, (byte)(stage.IsVertex ? 0 : 1)]); // one constant buffer, and its index
        writer.Write((byte)stage.Attributes.Count);
        foreach (var attribute in stage.Attributes)
        {
            writer.Write(attribute);
            writer.Write((byte)(attribute == "TexCoord"
                ? VertexElementUsage.TextureCoordinate
                : Enum.Parse<VertexElementUsage>(attribute)));
            writer.Write([0, 0, 0]);
        }
    }

    private static void WriteSamplers(BinaryWriter writer, GlslStage stage, List<GlslUniform> uniforms)
    {
        writer.Write((byte)stage.Samplers.Count);
        for (byte slot = 0; slot < stage.Samplers.Count; slot++)
        {
            writer.Write([0, slot, slot, 0]); // 2D sampler, texture slot, sampler slot, no sampler state
            writer.Write(stage.Samplers[slot].Name);
            writer.Write((byte)uniforms.IndexOf(stage.Samplers[slot]));
        }
    }

    private static void WriteUniform(BinaryWriter writer, GlslUniform uniform)
    {
        var (kind, type, rows, columns) = uniform.Type switch
        {
            "float" => (EffectParameterClass.Scalar, EffectParameterType.Single, 1, 1),
            "mat4" => (EffectParameterClass.Matrix, EffectParameterType.Single, 4, 4),
            "sampler2D" => (EffectParameterClass.Object, EffectParameterType.Texture2D, 0, 0),
            _ => (EffectParameterClass.Vector, EffectParameterType.Single, 1, uniform.Type[3] - '0'),
        };
        writer.Write([(byte)kind, (byte)type]);
        writer.Write(uniform.Name);
        writer.Write(""); // no semantic
        writer.Write(0); // no annotations
        writer.Write([(byte)rows, (byte)columns]);
        writer.Write(new byte[8 + 4 * rows * columns]); // no elements, no members, zero as the default value
    }

    /// <summary>One technique of one pass, without annotations and states.</summary>
    private static void WriteTechnique(BinaryWriter writer)
    {
        for (var level = 0; level < 2; level++)
        {
            writer.Write(1);
            writer.Write("Main");
            writer.Write(0);
        }
        writer.Write(0); // its vertex shader
        writer.Write(1); // its fragment shader
        writer.Write(new byte[3]);
        writer.Write("MGFX"u8);
    }

    private static int Hash(string text)
    {
        var hash = 2166136261u;
        foreach (var letter in text)
            hash = (hash ^ letter) * 16777619u;
        return (int)hash;
    }
}
