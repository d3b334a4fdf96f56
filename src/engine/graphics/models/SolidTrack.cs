using System.Numerics;

namespace MapRoom.Engine.Graphics;

/// <summary>
/// The keyframes of one property ("position", "rotation" or "scale") of one part. A key is a time and three numbers; interpolation is
/// linear.
/// </summary>
public sealed record SolidTrack(string part, string property, float[][] keys)
{
    public Vector3 At(float time)
    {
        var i = 0;
        while (i < keys.Length - 1 && keys[i + 1][0] <= time)
            i++;
        var before = keys[i];
        var after = keys[Math.Min(i + 1, keys.Length - 1)];
        var part = after[0] > before[0] ? Math.Clamp((time - before[0]) / (after[0] - before[0]), 0, 1) : 0;
        return Vector3.Lerp(new Vector3(before.AsSpan(1)), new Vector3(after.AsSpan(1)), part);
    }
}
