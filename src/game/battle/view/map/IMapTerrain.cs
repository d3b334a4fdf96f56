using System.Numerics;

namespace MapRoom.BattleView;

public interface IMapTerrain
{
    /// <summary>The map's size on the ground in world units, east and north.</summary>
    Vector2 world2DSize { get; }

    void UpdateRects(IReadOnlyEntitiesCollection<ChangedMapRect> rects);
}
