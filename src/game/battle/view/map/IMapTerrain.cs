using System.Numerics;

namespace MapRoom.BattleView;

public interface IMapTerrain
{
    /// <summary>The map's size on the ground in world units, east and north.</summary>
    Vector2 world2DSize { get; }

    /// <summary>The size of what is drawn of the land.</summary>
    Vector2 renderingSize { get; }

    void UpdateRects(IReadOnlyEntitiesCollection<ChangedMapRect> rects);
}
