using System.Numerics;

namespace MapRoom.BattleView;

public delegate void MapCameraZoomChangedDelegate(MapViewCameraZoomLevel currentLevel, float distanceFromMap, float rotationAngle);

public delegate void MapCameraPositionChangedDelegate();

public delegate void MapScrollFinishedDelegate();

/// <summary>The one camera through which the player sees the battle's map. It never changes its height.</summary>
public interface IMapViewCamera
{
    event MapCameraZoomChangedDelegate? OnCameraZoomChanged;
    event MapCameraPositionChangedDelegate? OnCameraPositionChanged;

    Vector3 currentPosition { get; }
    float distanceToMap { get; }

    /// <summary>The angle in degrees from which the level takes the pitch; 90 looks straight down.</summary>
    float rotationAngle { get; }

    MapViewCameraZoomLevel currentZoomLevel { get; }

    bool PointVisible(Vector3 position, float screenRectOffset);

    /// <summary>Screen points are pixels from the upper left corner.</summary>
    MapRay GetTouchRay(Vector2 screenPosition);

    Vector3 ConvertToWorldPositionAt(float desiredDistance, Vector3 sourcePoint);

    /// <summary>The point of the ground at a viewport position, from (0, 0), lower left, to (1, 1).</summary>
    Vector3 GetWorldPointAtScreenViewport(float viewportX, float viewportY);

    void MoveTo(Vector3 position);
    IMapViewCameraMoveController MoveTo(Vector3 position, float duration, float delay);
    void Drag(Vector2 deltas);
    void AutoScroll(Vector2 scrollSpeed, MapScrollFinishedDelegate? finishedCallback);
    void StopAutoScroll();
    void PrepareForZoom();
    void ZoomIn(Vector2 centerPoint, float fingerDistance);
    void ZoomOut(Vector2 centerPoint, float fingerDistance);
    void SetZoomLevel(MapViewCameraZoomLevel desiredLevel, MapCameraZoomAdjustedDelegate? adjustedCallback);
}
