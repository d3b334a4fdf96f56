using System.Text;
using System.Text.RegularExpressions;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// A vertex or fragment shader. MonoGame uploads a stage's uniforms as one vec4 array, so each declared uniform is rewritten as a
/// slice of that array.
/// </summary>
internal sealed partial class GlslStage
{
    /// <summary>MonoGame's clip space differs from OpenGL's in z, and it flips y when drawing to a render target.</summary>
    private const string VertexEnd = """

        void main() {
            shader_main();
            gl_Position.y *= posFixup.y;
            gl_Position.xy += posFixup.zw * gl_Position.ww;
            gl_Position.z = gl_Position.z * 2.0 - gl_Position.w;
        }

        """;

    private readonly StringBuilder _names = new();

    public GlslStage(string text, bool isVertex)
    {
        IsVertex = isVertex;
        var body = Declaration().Replace(text, TakeDeclaration);
        if (isVertex)
            body = "uniform vec4 posFixup;" + body.Replace("void main()", "void shader_main()") + VertexEnd;
        Registers = Math.Max(1, Registers);
        Code = $"#version 120\nuniform vec4 {Array}[{Registers}];\n{_names}#line 0\n{body}".ReplaceLineEndings("\n");
    }

    public bool IsVertex { get; }
    public string Code { get; }
    public string Array => IsVertex ? "vs_uniforms_vec4" : "ps_uniforms_vec4";
    public int Registers { get; private set; }
    public List<(GlslUniform Uniform, int Register)> Values { get; } = [];
    public List<GlslUniform> Samplers { get; } = [];
    public List<string> Attributes { get; } = [];

    [GeneratedRegex(@"\b(uniform|attribute)\s+(\w+)\s+(\w+)\s*;")]
    private static partial Regex Declaration();

    private string TakeDeclaration(Match declaration)
    {
        var kind = declaration.Groups[1].Value;
        var type = declaration.Groups[2].Value;
        var name = declaration.Groups[3].Value;
        if (kind == "uniform" && type != "sampler2D")
        {
            AddValue(new GlslUniform(name, type));
            return "";
        }
        if (kind == "attribute")
            Attributes.Add(name);
        else
            Samplers.Add(new GlslUniform(name, type));
        return declaration.Value;
    }

    private void AddValue(GlslUniform uniform)
    {
        Values.Add((uniform, Registers));
        _names.Append($"#define {uniform.Name} {Place(uniform.Type, Registers)}\n");
        Registers += uniform.Type == "mat4" ? 4 : 1;
    }

    private string Place(string type, int register) => type switch
    {
        "float" => $"({Array}[{register}].x)",
        "vec2" => $"({Array}[{register}].xy)",
        "vec3" => $"({Array}[{register}].xyz)",
        "vec4" => $"({Array}[{register}])",
        "mat4" => $"mat4({Array}[{register}], {Array}[{register + 1}], {Array}[{register + 2}], {Array}[{register + 3}])",
        _ => throw new InvalidDataException($"Shaders know no values of the type {type}"),
    };
}
