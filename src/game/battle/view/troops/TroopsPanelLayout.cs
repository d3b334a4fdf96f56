namespace MapRoom.BattleView;

/// <summary>
/// How a troops panel looks in a zoom level, each part from 0 to 1; on the way between two levels the parts lie between them.
/// </summary>
/// <param name="size">0 hides the whole panel.</param>
/// <param name="raised">1 stands above the figure, 0 lies at the troops' place.</param>
/// <param name="details">The unit icon, and room for the level and the health bar.</param>
public readonly record struct TroopsPanelLayout(float size, float raised, float details)
{
    public static readonly TroopsPanelLayout Mode3D = new(size: 1, raised: 1, details: 0);
    public static readonly TroopsPanelLayout Mode2D = new(size: 1, raised: 0, details: 1);
    public static readonly TroopsPanelLayout Political = new(size: 1, raised: 0, details: 0);
    public static readonly TroopsPanelLayout Diplomatic = new(size: 0, raised: 0, details: 0);

    public static TroopsPanelLayout At(MapViewCameraZoomLevel level) => level switch
    {
        MapViewCameraZoomLevel.X1View3D or MapViewCameraZoomLevel.X2View3D => Mode3D,
        MapViewCameraZoomLevel.X3View2DLandscape => Mode2D,
        MapViewCameraZoomLevel.X4View2DPolitical => Political,
        _ => Diplomatic,
    };

    public static TroopsPanelLayout Lerp(TroopsPanelLayout from, TroopsPanelLayout to, float part) =>
        new(float.Lerp(from.size, to.size, part), float.Lerp(from.raised, to.raised, part), float.Lerp(from.details, to.details, part));

    public float DistanceTo(TroopsPanelLayout other) =>
        MathF.Max(MathF.Abs(size - other.size), MathF.Max(MathF.Abs(raised - other.raised), MathF.Abs(details - other.details)));
}
