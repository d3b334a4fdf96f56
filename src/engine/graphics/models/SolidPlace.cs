using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// A model's placement in the world. Its yaw turns it from south towards east, pitch lowers its nose and bank its left side, all in
/// degrees. Ground is the height on which its shadow falls.
/// </summary>
public readonly record struct SolidPlace(
    Vector3 Foot, float Ground, float Degrees = 0, float Size = 1, bool CatchesShadows = false, float Pitch = 0, float Bank = 0)
{
    /// <summary>From the model's own right-handed space (z up) into the world.</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Degrees * MathF.PI / 180);
            var upright = new Matrix4x4(
                cos * Size, 0, sin * Size, 0,
                -sin * Size, 0, cos * Size, 0,
                0, Size, 0, 0,
                Foot.X, Foot.Y, Foot.Z, 1);
            return Pitch == 0 && Bank == 0
                ? upright
                : Matrix4x4.CreateRotationY(float.DegreesToRadians(Bank)) * Matrix4x4.CreateRotationX(float.DegreesToRadians(Pitch))
                    * upright;
        }
    }
}
