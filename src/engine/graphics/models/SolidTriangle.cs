using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>Vertices in the space of their part, counter-clockwise seen from outside.</summary>
public readonly record struct SolidTriangle(Vector3 A, Vector3 B, Vector3 C, Vector3 Colour)
{
    /// <summary>Not normalised: its length is twice the area.</summary>
    public Vector3 Normal => Vector3.Cross(B - A, C - A);
}
