namespace MapRoom.ContentCheck;

/// <summary>
/// Does each zoom level of the camera begin exactly where the one before it ends? In a gap the camera would zoom for ever.
/// </summary>
public sealed class ZoomLevelsTouch : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var address in pack.Maps.Keys.Select(map => $"configs/map/{map}/zoom_levels"))
        {
            var levels = pack.Get<MapZoomLevelsConfig>(address).levels;
            faults.In(address).Exactly("level", levels.Select(level => level.zoomLevel), Enum.GetValues<MapViewCameraZoomLevel>());
            foreach (var (nearer, level) in levels.Zip(levels.Skip(1)))
            {
                var here = faults.In(address).At($"{level.zoomLevel}");
                here.Expect(level.minFieldOfView == nearer.maxFieldOfView,
                    $"minFieldOfView is {level.minFieldOfView}, expected {nearer.maxFieldOfView} where {nearer.zoomLevel} ends");
                here.Expect(level.minRotationAngle >= nearer.maxRotationAngle, "minRotationAngle must not fall below the nearer level's");
            }
        }
    }
}
