/*
 * Puts together a working map camera from the real zoom levels of Europe, a stub terrain and a
 * screen without a device. Both load routines are started in the constructor, so a test can move
 * the camera at once and read the result through Middle or Eye.
 */
using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The map camera over Europe, on a headless screen.</summary>
public sealed class CameraFixture
{
    public CameraFixture(MapViewCameraZoomLevel startLevel = MapViewCameraZoomLevel.X3View2DLandscape)
    {
        var levels = Json.Read<MapZoomLevelsConfig>(Path.Combine(Folders.Content, "configs/map/europe/zoom_levels.json"), "zoom_levels");
        // Only the starting level differs from the configuration; the `with` expression leaves the
        // object that was read unchanged.
        Levels = levels with { initialZoomLevel = startLevel };
        Eye = new Camera(Screen);
        Routine = new MapViewCameraZoomRoutine(Levels, Frames, Frames.Stage);
        // Half of this size puts the map's edges at 40.96 east and west and 25.6 north and south,
        // the numbers the camera tests expect.
        Camera = new MapViewCamera(Eye, new Stub<IMapTerrain>().With(nameof(IMapTerrain.world2DSize), new Vector2(81.92f, 51.2f)).Object,
            Routine, Frames, Frames.Stage);
        // The camera works with the zoom routine, so the routine's loading is started first.
        Frames.StartRoutine(Routine.LoadData());
        Frames.StartRoutine(Camera.LoadData());
    }

    /// <summary>
    /// Initializers run before the constructor's body, which already uses Frames and Screen.
    /// </summary>
    public Frames Frames { get; } = new();
    public Screen Screen { get; } = new(1280, 720, device: null);
    public MapZoomLevelsConfig Levels { get; }
    public Camera Eye { get; }
    public MapViewCameraZoomRoutine Routine { get; }
    public MapViewCamera Camera { get; }

    /// <summary>The place of the ground in the middle of the picture.</summary>
    public Vector3 Middle => Camera.GetWorldPointAtScreenViewport(0.5f, 0.5f);
}
