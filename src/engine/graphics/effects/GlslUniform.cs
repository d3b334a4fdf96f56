namespace MapRoom.Engine.Graphics;

/// <summary>A value that the program gives to a shader.</summary>
internal sealed record GlslUniform(string Name, string Type);
