/*
 * Works out, for one province, which borders with armed neighbours should show strongpoints, and
 * passes each result to the fortification renderer on Perform. Owners are compared at creation, so
 * the operation keeps the state of that moment.
 */
namespace MapRoom.BattleView;

/// <summary>Between armed provinces strongpoints are shown only while their owners differ.</summary>
public sealed class Map2DProvinceFortificationsRenderer(IFortificationRenderer renderer) : BaseObject, IMapProvinceElementsRenderer
{
    public IMapProvinceElementsUpdateOperation CreateProvinceElementsUpdateOperation(int provinceId, IBattle battle)
    {
        var visibility = new List<(int NeighbourId, bool IsVisible)>();
        // An unarmed province, or an unarmed neighbour, adds nothing to the list. Those borders
        // are left as they are rather than hidden, because the renderer is only told about pairs
        // in the list.
        if (battle.IsArmedProvince(provinceId))
            foreach (var neighbour in battle.GetProvinceNeighbours(provinceId))
                if (battle.IsArmedProvince(neighbour.provinceId))
                    visibility.Add((neighbour.provinceId,
                        battle.GetProvinceOwnerId(neighbour.provinceId) != battle.GetProvinceOwnerId(provinceId)));
        return new ProvinceFortificationSegmentsUpdateOperation(provinceId, visibility, renderer);
    }

    private sealed class ProvinceFortificationSegmentsUpdateOperation(
        int provinceId, IReadOnlyList<(int NeighbourId, bool IsVisible)> segmentsVisibility, IFortificationRenderer renderer)
        : IMapProvinceElementsUpdateOperation
    {
        public void Perform()
        {
            foreach (var (neighbourId, isVisible) in segmentsVisibility)
                renderer.MakeBoundaryVisibleBetween(provinceId, neighbourId, isVisible);
        }
    }
}
