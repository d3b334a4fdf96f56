/*
 * Finds a zoom level's settings by its enum value, not by its place in the array, and throws if
 * the array has none. The previous and next lookups step by one enum value.
 */
namespace MapRoom.BattleView;

/// <summary>The zoom levels; each begins exactly where the one before ends.</summary>
public sealed record MapZoomLevelsConfig(MapZoomLevelSettings[] levels, MapViewCameraZoomLevel initialZoomLevel) : IMapZoomLevelsConfig
{
    public MapZoomLevelSettings defaultZoomLevel => GetZoomSettings(initialZoomLevel);

    /// <summary>
    /// The first level has none before it, so it gets its own settings back; the next lookup does
    /// the same at X5View2DDiplomatic.
    /// </summary>
    public MapZoomLevelSettings GetPreviousZoomLevelFor(MapViewCameraZoomLevel level) =>
        GetZoomSettings(level == MapViewCameraZoomLevel.X1View3D ? level : level - 1);

    public MapZoomLevelSettings GetNextZoomLevelFor(MapViewCameraZoomLevel level) =>
        GetZoomSettings(level == MapViewCameraZoomLevel.X5View2DDiplomatic ? level : level + 1);

    public MapZoomLevelSettings GetZoomSettings(MapViewCameraZoomLevel level) =>
        Array.Find(levels, settings => settings.zoomLevel == level) ?? throw new InvalidDataException($"The map has no zoom level {level}");
}
