/*
 * Turns colour changes of the scheme into dirty rectangles. The constructor subscribes to the
 * scheme, and each change then becomes one report that holds a rectangle for every changed
 * province. Only the ids are used here, not the new colours.
 */
namespace MapRoom.BattleView;

/// <summary>Reports where the provinces' colours have changed. Whoever draws the map then reads them.</summary>
public sealed class ProvincesMeshRenderer : BaseObject, IMapViewChanger
{
    private readonly IProvincesRectsConfig _provincesRectsConfig;
    private readonly EntitiesPool<ChangedMapRect> _updatedRects;

    public ProvincesMeshRenderer(
        IProvincesColorScheme provinceColorScheme, IProvincesRectsConfig provincesRectsConfig, IProvincesPropertiesConfig provincesConfig)
    {
        _provincesRectsConfig = provincesRectsConfig;
        // One change can touch the whole map, so there is room for a rectangle per province.
        _updatedRects = new EntitiesPool<ChangedMapRect>(provincesConfig.provincesTotal);
        provinceColorScheme.OnProvincesColorChanged += UpdateProvincesColors;
    }

    public event MapViewChangedDelegate? OnMapViewChanged;

    private void UpdateProvincesColors(IReadOnlyDictionary<int, Rgba> provincesColors)
    {
        _updatedRects.Clear();
        foreach (var provinceId in provincesColors.Keys)
            _updatedRects.AddEntity(new ChangedMapRect(provinceId, _provincesRectsConfig.GetProvinceRect(provinceId)));
        OnMapViewChanged?.Invoke(_updatedRects);
    }
}
