namespace MapRoom.World;

/// <summary>The range of one zoom level in degrees. Levels touch exactly: each begins where the one before it ends.</summary>
/// <param name="pitchPower">Above 1 the camera keeps its slant for most of the level and rises only at the far end.</param>
public sealed record MapZoomLevelSettings(
    MapViewCameraZoomLevel zoomLevel, float minFieldOfView, float maxFieldOfView, float minRotationAngle, float maxRotationAngle,
    float pitchPower = 1)
{
    /// <summary>The camera's pitch for a rotation angle of this level; both agree at the level's ends.</summary>
    public float GetPitch(float rotationAngle)
    {
        var range = maxRotationAngle - minRotationAngle;
        if (range <= 0)
            return rotationAngle;
        return minRotationAngle + range * MathF.Pow(Math.Clamp((rotationAngle - minRotationAngle) / range, 0, 1), pitchPower);
    }
}
