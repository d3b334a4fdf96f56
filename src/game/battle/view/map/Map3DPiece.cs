/*
 * Collects dirty rectangles through the frame and, in LateUpdate, asks for one repaint that covers
 * them all. Subclasses decide which provinces concern the piece and which layers it shows at each
 * zoom level. InitializeForMapZoomLevel marks the whole map, so the first LateUpdate after it
 * repaints everything.
 */
namespace MapRoom.BattleView;

public delegate void MapPieceRepaintDelegate(MapRect pixelsRect);

/// <summary>
/// Land or water. It merges its dirty rectangles and asks for one repaint a frame.
/// Nothing listens when headless.
/// </summary>
public abstract class Map3DPiece(IMapGeneralConfig mapConfig) : BaseObject, IMapViewCameraModeChangedListener, ILateUpdatable
{
    /// <summary>
    /// A width below 0.01 means that nothing waits to be repainted.
    /// </summary>
    private MapRect _updatedRect;

    public event MapPieceRepaintDelegate? OnRepaintRequired;

    /// <summary>What the piece shows beside its colours.</summary>
    public MapLayers layers { get; private set; }

    public void UpdateRects(IReadOnlyEntitiesCollection<ChangedMapRect> rects)
    {
        // A negative id passes without asking the subclass. The first rectangle replaces the empty
        // one, since joining with it would stretch the area to the map's corner at 0, 0.
        for (var i = 0; i < rects.entitiesTotal; i++)
            if (rects[i].provinceId < 0 || ProvinceBelongsToPiece(rects[i].provinceId))
                _updatedRect = _updatedRect.width < 0.01f ? rects[i].pixelsRect : _updatedRect.Join(rects[i].pixelsRect);
        _updatedRect = Clip(_updatedRect);
    }

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle)
    {
        layers = GetLayersAt(level);
        _updatedRect = new MapRect(0, 0, mapConfig.mapWidthInPixels, mapConfig.mapHeightInPixels);
    }

    public void SyncWithMapCameraZoom(
        MapViewCameraZoomLevel currentLevel, MapViewCameraZoomLevel previousLevel, float distanceFromMap, float rotationAngle) =>
        layers = GetLayersAt(currentLevel);

    public void LateUpdate(float seconds)
    {
        if (_updatedRect.width < 0.01f)
            return;
        OnRepaintRequired?.Invoke(_updatedRect);
        _updatedRect = default;
    }

    protected abstract bool ProvinceBelongsToPiece(int provinceId);

    protected abstract MapLayers GetLayersAt(MapViewCameraZoomLevel level);

    /// <summary>
    /// Cuts the rectangle to the map: x -5 with width 20 becomes x 0 with width 15. One that lies
    /// wholly outside becomes the empty default, and no repaint follows.
    /// </summary>
    private MapRect Clip(MapRect rect)
    {
        var left = MathF.Max(rect.x, 0);
        var top = MathF.Max(rect.y, 0);
        var right = MathF.Min(rect.x + rect.width, mapConfig.mapWidthInPixels);
        var bottom = MathF.Min(rect.y + rect.height, mapConfig.mapHeightInPixels);
        return right > left && bottom > top ? new MapRect(left, top, right - left, bottom - top) : default;
    }
}
