namespace MapRoom.World;

/// <summary>What a battle's rules know of its map, baked from the map's drawing: an asset such as "map/europe/provinces".</summary>
public sealed record MapData(
    MapGeneralConfig general,
    ProvincesPropertiesConfig provinces,
    ProvincesNeighboursConfig neighbours,
    ProvincesSegmentsConfig segments,
    ProvincesRectsConfig rects,
    ProvincesTouchGrid touchGrid,
    HeightMatrix heights,
    TerrainHeights terrain);
