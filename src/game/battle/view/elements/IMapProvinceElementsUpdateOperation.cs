/*
 * Applies to the map the values captured when the operation was created.
 */
namespace MapRoom.BattleView;

public interface IMapProvinceElementsUpdateOperation
{
    void Perform();
}
