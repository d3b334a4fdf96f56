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
        var added = sizes.Select(size => new RangeCircle(new Vector2(place.X, place.Z), size * mapConfig.terrainScale / 2, isWarning))
            .ToArray();
        _circles.AddRange(added);
        OnMapViewChanged?.Invoke(FindRects(added));
    }

    public void HideAllRanges()
    {
        var rects = FindRects(_circles);
        _circles.Clear();
        OnMapViewChanged?.Invoke(rects);
    }

    private EntitiesPool<ChangedMapRect> FindRects(IEnumerable<RangeCircle> changed) =>
        mapConfig.FindRects([.. changed.Select(circle => (circle.center, circle.radius))]);
}
