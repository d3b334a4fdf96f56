namespace MapRoom.Engine.Graphics;

/// <summary>
/// One piece of a model, in the space of its parent around a pivot. Positions are triangles, three corners of three numbers
/// each; shade is a digit a triangle, from dark to light. Parents stand before their children.
/// </summary>
public sealed record SolidPart(string name, string parent, float[] pivot, string colour, float[] positions, string? shade = null);
