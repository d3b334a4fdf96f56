using MapRoom.BattleView;

namespace MapRoom.ContentCheck;

/// <summary>Does each zoom level of the camera begin exactly where the one before it ends? In a gap the camera would zoom for ever.</summary>
public sealed class ZoomLevelsTouch : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from map in pack.Maps.Keys
        let address = $"configs/map/{map}/zoom_levels"
        let levels = pack.Get<MapZoomLevelsConfig>(address).levels
        from fault in Find.Differences("the level", Enum.GetValues<World.MapViewCameraZoomLevel>(), Array.ConvertAll(levels, level => level.zoomLevel), $"{address}.json")
            .Concat(levels.Zip(levels.Skip(1)).Where(pair => pair.First.maxFieldOfView != pair.Second.minFieldOfView || pair.First.maxRotationAngle > pair.Second.minRotationAngle)
                .Select(pair => $"{address}.json: {pair.Second.zoomLevel}.minFieldOfView is {pair.Second.minFieldOfView}, expected {pair.First.maxFieldOfView} where {pair.First.zoomLevel} ends"))
        select fault;
}
