namespace MapRoom.BattleView;

/// <summary>The colour in which each province is painted now. Whoever draws the map reads it after a report.</summary>
public sealed class ProvincesMeshRenderer : BaseObject, IMapViewChanger
{
    private readonly IProvincesRectsConfig _provincesRectsConfig;
    private readonly ProvincesColorsRepository _repository;
    private readonly Dictionary<int, Rgba> _colors = [];
    private readonly EntitiesPool<ChangedMapRect> _updatedRects;

    public ProvincesMeshRenderer(IProvincesColorScheme provinceColorScheme, ProvincesColorsRepository repository,
        IProvincesRectsConfig provincesRectsConfig, IProvincesPropertiesConfig provincesConfig)
    {
        _provincesRectsConfig = provincesRectsConfig;
        _repository = repository;
        _updatedRects = new EntitiesPool<ChangedMapRect>(provincesConfig.provincesTotal);
        provinceColorScheme.OnProvincesColorChanged += UpdateProvincesColors;
    }

    public event MapViewChangedDelegate? OnMapViewChanged;

    /// <summary>The colour that lies over the province's own one for a while; clear when there is none.</summary>
    public Rgba GetOverlayColor(int provinceId) =>
        _colors.TryGetValue(provinceId, out var color) && color != _repository.GetProvinceOrdinaryColor(provinceId) ? color : Rgba.Clear;

    private void UpdateProvincesColors(IReadOnlyDictionary<int, Rgba> provincesColors)
    {
        _updatedRects.Clear();
        foreach (var (provinceId, color) in provincesColors)
        {
            _colors[provinceId] = color;
            _updatedRects.AddEntity(new ChangedMapRect(provinceId, _provincesRectsConfig.GetProvinceRect(provinceId)));
        }
        OnMapViewChanged?.Invoke(_updatedRects);
    }
}
