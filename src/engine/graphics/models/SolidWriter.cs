using System.Numerics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Vector2 = System.Numerics.Vector2;
using Vector3 = System.Numerics.Vector3;

namespace MapRoom.Engine.Graphics;

/// <summary>Turns posed models into lit triangles. The texture coordinate holds the height of the ground for the shadow.</summary>
public static class SolidWriter
{
    private const byte CatchingAlpha = 128;

    /// <summary>
    /// The camera is never low enough to see faces that point down this steeply. Culling them saves a third of a fir tree.
    /// </summary>
    private const float Underside = -0.9f;

    /// <summary>Writes the triangles that can be seen from above; returns the vertex count and the bounding box.</summary>
    public static (int Count, BoundingBox Bounds) Write(SolidModel model, ReadOnlySpan<Matrix4x4> pose, in SolidPlace place,
        Span<VertexPositionColorTexture> target)
    {
        var world = place.Matrix;
        var ground = new Vector2(place.Ground, 0);
        var count = 0;
        var alpha = place.CatchesShadows ? CatchingAlpha : byte.MaxValue;
        var least = place.Foot;
        var most = place.Foot;
        for (var part = 0; part < model.PartsTotal; part++)
        {
            var matrix = pose[part] * world;
            foreach (ref readonly var triangle in model.GetTriangles(part))
            {
                var a = Vector3.Transform(triangle.A, matrix);
                var b = Vector3.Transform(triangle.B, matrix);
                var c = Vector3.Transform(triangle.C, matrix);
                var normal = Vector3.Cross(c - a, b - a); // the world is mirrored
                if (normal.Y < Underside * normal.Length())
                    continue;
                var colour = new Color(triangle.Colour * SolidLight.On(normal)) { A = alpha };
                target[count++] = new VertexPositionColorTexture(a, colour, ground);
                target[count++] = new VertexPositionColorTexture(b, colour, ground);
                target[count++] = new VertexPositionColorTexture(c, colour, ground);
                least = Vector3.MinNative(Vector3.MinNative(least, a), Vector3.MinNative(b, c));
                most = Vector3.MaxNative(Vector3.MaxNative(most, a), Vector3.MaxNative(b, c));
            }
        }
        return (count, new BoundingBox(least, most));
    }
}
