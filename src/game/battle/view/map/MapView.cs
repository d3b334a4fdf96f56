namespace MapRoom.BattleView;

/// <summary>Passes on to both pieces of the map what has changed on it.</summary>
public sealed class MapView : BaseObject
{
    private readonly IMapTerrain _mapTerrain;
    private readonly IWaterSurface _waterSurface;

    public MapView(IMapTerrain mapTerrain, IWaterSurface waterSurface, IReadOnlyList<IMapViewChanger> mapViewChangers)
    {
        (_mapTerrain, _waterSurface) = (mapTerrain, waterSurface);
        foreach (var changer in mapViewChangers)
            changer.OnMapViewChanged += MapViewChanged;
    }

    private void MapViewChanged(IReadOnlyEntitiesCollection<ChangedMapRect> changedRects)
    {
        _mapTerrain.UpdateRects(changedRects);
        _waterSurface.UpdateRects(changedRects);
    }
}
