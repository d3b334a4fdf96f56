namespace MapRoom.World;

/// <summary>The map's size. 100 pixels are one unit of the flat map; the world is the flat map times <see cref="terrainScale"/>.</summary>
public interface IMapGeneralConfig
{
    int mapWidthInPixels { get; }
    int mapHeightInPixels { get; }
    float mapWidthInWorldUnits { get; }
    float mapHeightInWorldUnits { get; }
    int pixelsPerUnit { get; }
    int terrainScale { get; }
}
