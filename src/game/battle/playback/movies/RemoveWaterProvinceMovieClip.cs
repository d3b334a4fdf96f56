using MapRoom.BattleView;

namespace MapRoom.Playback;

internal sealed class RemoveWaterProvinceMovieClip(
    int provinceId,
    IBattle battle,
    IBattleWorldView battleWorldView,
    IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements)
    : InstantMovieClip
{
    protected override void Show(bool withAnimations)
    {
        battleWorldView.UpdateTroopsInfoAt(provinceId, ProvinceTroopsInfo.emptyProvinceTroopsInfo, updateTroopsDataOnly: false);
        foreach (var element in map2DProvinceElements)
            element.SyncProvinceElementsWithBattle(provinceId, battle);
    }
}
