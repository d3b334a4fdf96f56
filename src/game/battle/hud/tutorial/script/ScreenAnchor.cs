namespace MapRoom.Hud;

/// <summary>A point of a rectangle. Offsets from it count to the right and upwards.</summary>
public enum ScreenAnchor
{
    UpperLeft = 0,
    UpperCenter = 1,
    UpperRight = 2,
    MiddleLeft = 3,
    MiddleCenter = 4,
    MiddleRight = 5,
    LowerLeft = 6,
    LowerCenter = 7,
    LowerRight = 8,
}
