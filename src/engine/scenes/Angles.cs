using System.Numerics;

namespace MapRoom.Engine.Scenes;

/// <summary>Euler angles in degrees in the game's left-handed space, applied about z, then x, then y.</summary>
public static class Angles
{
    public static Matrix4x4 ToMatrix(Vector3 degrees)
    {
        if (degrees == Vector3.Zero)
            return Matrix4x4.Identity;
        var radians = degrees * (MathF.PI / 180);
        return Matrix4x4.CreateRotationZ(radians.Z) * Matrix4x4.CreateRotationX(radians.X) * Matrix4x4.CreateRotationY(radians.Y);
    }
}
