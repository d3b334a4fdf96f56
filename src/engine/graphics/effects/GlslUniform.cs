namespace MapRoom.Engine.Graphics;

/// <summary>A uniform declared in a shader.</summary>
internal sealed record GlslUniform(string Name, string Type);
