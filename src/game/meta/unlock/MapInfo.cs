namespace MapRoom.Meta;

internal sealed class MapInfo(IMap map, bool isLocked) : IMapInfo
{
    public string mapName => map.mapName;
    public bool isLocked { get; } = isLocked;
}
