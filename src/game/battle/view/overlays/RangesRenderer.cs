using System.Numerics;

namespace MapRoom.BattleView;

public sealed class RangesRenderer(IProvincesPropertiesConfig provinces, IMapGeneralConfig mapConfig)
    : BaseObject, IRangesRenderer, IMapViewChanger
{
    private readonly List<RangeCircle> _circles = [];

    public event MapViewChangedDelegate? OnMapViewChanged;

    public IReadOnlyList<RangeCircle> circles => _circles;

    /// <summary>Adds a circle for each size; those shown before stay.</summary>
    public void ShowRanges(int centerProvinceId, IReadOnlyList<float> sizes, bool isWarning)
    {
        if (provinces.GetProvinceDataBy(centerProvinceId) is not { center: var place })
            return;
        var first = _circles.Count;
        for (var i = 0; i < sizes.Count; i++)
            _circles.Add(new RangeCircle(new Vector2(place.X, place.Z), sizes[i] * mapConfig.terrainScale / 2, isWarning));
        OnMapViewChanged?.Invoke(FindRects(first));
    }

    public void HideAllRanges()
    {
        var rects = FindRects(0);
        _circles.Clear();
        OnMapViewChanged?.Invoke(rects);
    }

    private EntitiesPool<ChangedMapRect> FindRects(int first)
    {
        var rects = new EntitiesPool<ChangedMapRect>(_circles.Count - first);
        for (var i = first; i < _circles.Count; i++)
            rects.AddEntity(new ChangedMapRect(provinceId: -1, PixelsOf(_circles[i])));
        return rects;
    }

    private MapRect PixelsOf(RangeCircle circle) =>
        mapConfig.ToPixels(circle.center - new Vector2(circle.radius), circle.center + new Vector2(circle.radius));
}
