using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>Corners in the space of the model's part, against the clock seen from outside.</summary>
public readonly record struct SolidTriangle(Vector3 A, Vector3 B, Vector3 C, Vector3 Colour)
{
    /// <summary>As long as the triangle is large.</summary>
    public Vector3 Normal => Vector3.Cross(B - A, C - A);
}
