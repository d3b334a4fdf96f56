namespace MapRoom.Meta;

public interface IMapInfo
{
    string mapName { get; }
    bool isLocked { get; }
}
