using System.Numerics;

namespace MapRoom.BattleView;

public sealed class TroopsTerrainHighlightRenderer(
    IProvincesPropertiesConfig provinces, IMapGeneralConfig mapConfig, ILookRandom random, Stage stage,
    IDevicePerformanceLevelProvider performance)
    : BaseObject, ITroopsTerrainHighlightRenderer, IMapViewChanger
{
    private readonly List<TroopsHighlight> _highlights = [];

    public event MapViewChangedDelegate? OnMapViewChanged;

    /// <summary>Those that the map shows with these layers.</summary>
    public IReadOnlyList<TroopsHighlight> GetHighlights(MapLayers layers) =>
        layers.HasFlag(MapLayers.TerrainEffects) ? _highlights : Array.Empty<TroopsHighlight>(); // a new list each frame would be garbage

    /// <summary>Several highlights of one province lie on each other.</summary>
    public void HighlightTroopsAt(int provinceId, float radius, float speed)
    {
        if (provinces.GetProvinceDataBy(provinceId) is not { center: var place })
            return;
        var highlight = new TroopsHighlight(new Vector2(place.X, place.Z), radius * mapConfig.terrainScale / 2, speed,
            stage.Time + random.Between(0f, 1f), isStill: performance.level == DevicePerformanceLevel.Low);
        _highlights.Add(highlight);
        OnMapViewChanged?.Invoke(FindRects([highlight]));
    }

    public void HideAllHighlights()
    {
        var rects = FindRects(_highlights);
        _highlights.Clear();
        OnMapViewChanged?.Invoke(rects);
    }

    private EntitiesPool<ChangedMapRect> FindRects(IEnumerable<TroopsHighlight> changed) =>
        mapConfig.FindRects([.. changed.Select(highlight => (highlight.center, highlight.radius))]);
}
