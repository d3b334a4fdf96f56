/*
 * Asks the access provider whether the user may see the troops' details in a province and in each
 * of its neighbours, and passes the answers to the world view on Perform. The neighbours are
 * included because a change of owner here can alter what is visible there.
 */
namespace MapRoom.BattleView;

/// <summary>Who holds a province decides what the user sees of the troops there and next to it.</summary>
public sealed class MapProvincesTroopsDetailsRenderer(IProvinceInfoAccessProvider provinceInfoAccessProvider, IBattleWorldView worldView)
    : BaseObject, IMapProvinceElementsRenderer
{
    /// <summary>
    /// The answers come from the provider, not from the battle given here, which only supplies the
    /// neighbours. They are fixed at creation.
    /// </summary>
    public IMapProvinceElementsUpdateOperation CreateProvinceElementsUpdateOperation(int provinceId, IBattle battle)
    {
        var neighbours = battle.GetProvinceNeighbours(provinceId);
        var visibility = new List<(int ProvinceId, bool IsVisible)>(neighbours.Count + 1)
        {
            (provinceId, provinceInfoAccessProvider.UserCanWatchTroopsDetailsAt(provinceId)),
        };
        foreach (var neighbour in neighbours)
            visibility.Add((neighbour.provinceId, provinceInfoAccessProvider.UserCanWatchTroopsDetailsAt(neighbour.provinceId)));
        return new TroopsFullInfoVisibilityUpdateOperation(visibility, worldView);
    }

    private sealed class TroopsFullInfoVisibilityUpdateOperation(
        IReadOnlyList<(int ProvinceId, bool IsVisible)> troopsFullInfoVisible,
        IBattleWorldView worldView) : IMapProvinceElementsUpdateOperation
    {
        public void Perform()
        {
            foreach (var (provinceId, isVisible) in troopsFullInfoVisible)
                worldView.ShowTroopsFullInfo(provinceId, isVisible);
        }
    }
}
