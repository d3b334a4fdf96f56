namespace MapRoom.BattleView;

/// <summary>What lies on the map beside its colours. Each piece of the map shows some of it at each zoom level.</summary>
[Flags]
public enum MapLayers
{
    None = 0,
    SpecialProvinceNames = 1,
    ProvinceNames = 2,
    TerrainEffects = 4,
    Fortification = 8,
    SeaRoutes = 16,
    ProvinceBorders = 32,
    CountryNames = 64,
}
