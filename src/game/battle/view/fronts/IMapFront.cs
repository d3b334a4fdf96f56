/*
 * Takes a province's owner and neighbours to update the fronts around it.
 */
namespace MapRoom.BattleView;

public interface IMapFront
{
    void UpdateFrontsAt(IMapProvince province);
}
