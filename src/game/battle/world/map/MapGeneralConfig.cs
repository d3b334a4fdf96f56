/*
 * Derives the flat map's size from its pixels; the float division keeps fractions, so 250 pixels
 * give 2.5 units.
 */
namespace MapRoom.World;

public sealed record MapGeneralConfig(int mapWidthInPixels, int mapHeightInPixels) : IMapGeneralConfig
{
    public float mapWidthInWorldUnits => mapWidthInPixels / (float)pixelsPerUnit;
    public float mapHeightInWorldUnits => mapHeightInPixels / (float)pixelsPerUnit;
    public int pixelsPerUnit => 100;
    public int terrainScale => 2;
}
