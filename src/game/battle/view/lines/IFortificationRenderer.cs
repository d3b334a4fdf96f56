/*
 * Shows or hides the strongpoints on the border between two provinces.
 */
namespace MapRoom.BattleView;

public interface IFortificationRenderer
{
    void MakeBoundaryVisibleBetween(int provinceId1, int provinceId2, bool visible);
}
