namespace MapRoom.World;

/// <summary>The range of one zoom level in degrees. Levels touch exactly: each begins where the one before it ends.</summary>
public sealed record MapZoomLevelSettings(
    MapViewCameraZoomLevel zoomLevel, float minFieldOfView, float maxFieldOfView, float minRotationAngle, float maxRotationAngle);
