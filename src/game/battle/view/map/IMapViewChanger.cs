namespace MapRoom.BattleView;

/// <summary>The report lives only as long as the call.</summary>
public delegate void MapViewChangedDelegate(IReadOnlyEntitiesCollection<ChangedMapRect> changedRects);

/// <summary>Something that is painted into the map's pictures and says where it has changed.</summary>
public interface IMapViewChanger
{
    event MapViewChangedDelegate? OnMapViewChanged;
}
