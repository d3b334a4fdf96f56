using System.Numerics;

namespace MapRoom.BattleView;

public delegate void MapCameraZoomStepDoneDelegate(Vector2 zoomCenterPoint, float cameraFieldOfView, float cameraRotationAngle);

public delegate void MapCameraZoomAdjustedDelegate();

/// <summary>Moves the field of view and the pitch through the zoom levels, a step each frame.</summary>
public interface IMapViewCameraZoomRoutine
{
    event MapCameraZoomStepDoneDelegate? OnZoomStepDone;

    MapZoomLevelSettings currentZoomSettings { get; }

    void Start(float cameraFieldOfView, float cameraRotationAngle);
    void DoZoom(Vector2 centerPoint, float fingerDistance);
    void ZoomTo(MapViewCameraZoomLevel desiredLevel, Vector2 centerPoint, MapCameraZoomAdjustedDelegate? adjustedCallback);
}
