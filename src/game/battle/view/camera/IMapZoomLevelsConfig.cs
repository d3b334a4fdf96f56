namespace MapRoom.BattleView;

public interface IMapZoomLevelsConfig
{
    MapZoomLevelSettings defaultZoomLevel { get; }
    MapZoomLevelSettings GetPreviousZoomLevelFor(MapViewCameraZoomLevel level);
    MapZoomLevelSettings GetNextZoomLevelFor(MapViewCameraZoomLevel level);
    MapZoomLevelSettings GetZoomSettings(MapViewCameraZoomLevel level);
}
