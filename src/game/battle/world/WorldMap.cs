using MapRoom.BattleView;

namespace MapRoom.World;

/// <summary>The root of a battle's map: its data and its renderers. The renderers are null in a battle without the picture layer.</summary>
public sealed class WorldMap : BaseBehaviour, IWorldMap
{
    private ScenarioMapParameters? _scenarioParameters;

    public WorldMap(string mapName, MapData data)
    {
        this.mapName = mapName;
        this.data = data;
        portsProvider = new PortsProvider(portsConfig, lockedSeaRoutesProvider);
    }

    public string mapName { get; }
    public MapData data { get; }
    public IMapGeneralConfig generalConfig => data.general;
    public IProvincesPropertiesConfig provincesConfig => data.provinces;
    public IProvincesSegmentsConfig segmentsConfig => data.segments;

    public PortsConfig portsConfig { get; } = new();
    public LockedSeaRoutesProvider lockedSeaRoutesProvider { get; } = new();
    public PortsProvider portsProvider { get; }

    public FortificationRenderer? fortificationRenderer { get; set; }
    public PortsRenderer? portsRenderer { get; set; }
    public ProvincesNamesRenderer? provincesNamesRenderer { get; set; }

    public void SetScenarioParameters(ScenarioMapParameters? parameters)
    {
        if (ReferenceEquals(parameters, _scenarioParameters))
            return;
        _scenarioParameters = parameters;
        SetProvincesSettings(parameters);
        portsConfig.SetSeaRoutesSettings(parameters?.seaRoutes);
        lockedSeaRoutesProvider.SetSeaRoutesSettings(parameters?.seaRoutes);
        ShowScenario(parameters);
    }

    /// <summary>Provinces that the scenario does not name keep what they had.</summary>
    private void SetProvincesSettings(ScenarioMapParameters? parameters)
    {
        if (parameters == null)
            for (var i = 0; i < provincesConfig.provincesTotal; i++)
                provincesConfig.GetProvinceDataAt(i).SetProvinceSettings(null);
        foreach (var settings in parameters?.provincesProperties ?? [])
            provincesConfig.GetProvinceDataBy(settings.provinceId)!.SetProvinceSettings(settings);
    }

    private void ShowScenario(ScenarioMapParameters? parameters)
    {
        fortificationRenderer?.ClearFortificationSegments();
        fortificationRenderer?.FillFortificationSegments(provincesConfig, segmentsConfig);
        portsRenderer?.ClearSeaRoutes();
        portsRenderer?.FillSeaRoutes(provincesConfig, portsConfig);
        foreach (var settings in parameters?.provincesProperties ?? [])
            provincesNamesRenderer?.SetRenderProvinceNameAtSpecialLayer(settings.provinceId, settings.special);
    }
}
