namespace MapRoom.BattleView;

/// <summary>The lines on the map. Each piece of the map shows some of them at each zoom level.</summary>
[Flags]
public enum MapLayers
{
    None = 0,
    TerrainEffects = 1,
    Fortification = 2,
    SeaRoutes = 4,
    ProvinceBorders = 8,
}
