/*
 * Takes the dirty rectangles that concern the water.
 */
namespace MapRoom.BattleView;

public interface IWaterSurface
{
    void UpdateRects(IReadOnlyEntitiesCollection<ChangedMapRect> rects);
}
