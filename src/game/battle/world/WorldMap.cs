namespace MapRoom.World;

/// <summary>
/// The root of a battle's map: the data from which its scene is built, and what draws it. Without a window nothing
/// draws, and the renderers stay empty.
/// </summary>
public sealed class WorldMap : BaseBehaviour, IWorldMap
{
    private ScenarioMapParameters? _scenarioParameters;

    public required string mapName { get; init; }
    public required IMapGeneralConfig generalConfig { get; init; }
    public required IProvincesPropertiesConfig provincesConfig { get; init; }
    public required IProvincesNeighboursConfig neighboursConfig { get; init; }
    public required IProvincesSegmentsConfig segmentsConfig { get; init; }
    public required IProvincesRectsConfig rectsConfig { get; init; }
    public required IProvincesTouchGrid touchGrid { get; init; }
    public required IHeightMatrix heightMatrix { get; init; }

    public PortsConfig portsConfig { get; } = new();
    public LockedSeaRoutesProvider lockedSeaRoutesProvider { get; } = new();
    public PortsProvider portsProvider => _portsProvider ??= new PortsProvider(portsConfig, lockedSeaRoutesProvider);
    private PortsProvider? _portsProvider;

    public FortificationRenderer? fortificationRenderer { get; set; }
    public PortsRenderer? portsRenderer { get; set; }
    public ProvincesNamesRenderer? provincesNamesRenderer { get; set; }

    public void SetScenarioParameters(ScenarioMapParameters? parameters)
    {
        if (ReferenceEquals(parameters, _scenarioParameters))
            return;
        _scenarioParameters = parameters;
    }
}
