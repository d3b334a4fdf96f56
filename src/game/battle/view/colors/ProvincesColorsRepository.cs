namespace MapRoom.BattleView;

public sealed class ProvincesColorsRepository : BaseObject, IProvincesColorsRepository, IMapViewCameraModeChangedListener
{
    private const float OrdinarySolidColorAlpha = 0.2f;
    private const string UseSolidColorsSettingsKey = "__USOCFP__";

    private readonly Store _store;
    private readonly Dictionary<int, Rgba> _politicalColors = [], _ordinaryColors = [];
    private bool _usePoliticalColors;

    public ProvincesColorsRepository(IProvincesPropertiesConfig provincesConfig, IGeneralGameConfig gameConfig, Store store)
    {
        _store = store;
        useSolidOrdinaryColorForProvinces = store.Get(UseSolidColorsSettingsKey, gameConfig.mapColorsEnabledByDefault);
        for (var i = 0; i < provincesConfig.provincesTotal; i++)
            if (provincesConfig.GetProvinceDataAt(i) is { provinceOcean: false, provinceId: var land })
                _politicalColors[land] = _ordinaryColors[land] = Rgba.Clear;
    }

    public event ProvincesBaseColorsChangedDelegate? OnProvincesBasesColorChanged;

    public bool useSolidOrdinaryColorForProvinces { get; private set; }

    private Dictionary<int, Rgba> colorsInUse => _usePoliticalColors ? _politicalColors : _ordinaryColors;
    private float ordinaryAlpha => useSolidOrdinaryColorForProvinces ? OrdinarySolidColorAlpha : 0;

    public void UpdateProvinceColor(int provinceId, Rgba color)
    {
        if (_politicalColors.ContainsKey(provinceId))
        {
            _politicalColors[provinceId] = color;
            _ordinaryColors[provinceId] = color with { A = ordinaryAlpha };
        }
        OnProvincesBasesColorChanged?.Invoke(new Dictionary<int, Rgba> { [provinceId] = GetProvinceOrdinaryColor(provinceId) });
    }

    /// <summary>The colour of the province's owner, whatever level of zoom is shown.</summary>
    public Rgba GetProvinceOwnerColor(int provinceId) => _politicalColors.GetValueOrDefault(provinceId);

    /// <summary>The colour that the province has now when nothing lies over it; clear for water.</summary>
    public Rgba GetProvinceOrdinaryColor(int provinceId) => colorsInUse.GetValueOrDefault(provinceId);

    public void SwitchOrdinaryProvincesColorsAlpha()
    {
        useSolidOrdinaryColorForProvinces = !useSolidOrdinaryColorForProvinces;
        _store.Set(UseSolidColorsSettingsKey, useSolidOrdinaryColorForProvinces);
        foreach (var (provinceId, color) in _ordinaryColors)
            _ordinaryColors[provinceId] = color with { A = ordinaryAlpha };
        OnProvincesBasesColorChanged?.Invoke(colorsInUse);
    }

    public void InitializeForMapZoomLevel(MapViewCameraZoomLevel level, float distanceFromMap, float rotationAngle) =>
        _usePoliticalColors = level >= MapViewCameraZoomLevel.X4View2DPolitical;

    public void SyncWithMapCameraZoom(
        MapViewCameraZoomLevel currentLevel, MapViewCameraZoomLevel previousLevel, float distanceFromMap, float rotationAngle)
    {
        var usePoliticalColors = currentLevel >= MapViewCameraZoomLevel.X4View2DPolitical;
        if (usePoliticalColors == _usePoliticalColors)
            return;
        _usePoliticalColors = usePoliticalColors;
        OnProvincesBasesColorChanged?.Invoke(colorsInUse);
    }
}
