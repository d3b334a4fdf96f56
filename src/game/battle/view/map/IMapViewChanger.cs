namespace MapRoom.BattleView;

/// <summary>The report lives only as long as the call.</summary>
public delegate void MapViewChangedDelegate(IReadOnlyEntitiesCollection<ChangedMapRect> changedRects);

/// <summary>Something that is drawn into the map's render targets and reports its dirty rectangles.</summary>
public interface IMapViewChanger
{
    event MapViewChangedDelegate? OnMapViewChanged;
}
