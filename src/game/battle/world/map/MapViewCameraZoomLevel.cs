namespace MapRoom.World;

/// <summary>
/// The levels of the map's camera, from the nearest to the farthest. The first two show the landscape in three dimensions.
/// </summary>
public enum MapViewCameraZoomLevel
{
    X1View3D = 0,
    X2View3D = 1,
    X3View2DLandscape = 2,
    X4View2DPolitical = 3,
    X5View2DDiplomatic = 4,
}
