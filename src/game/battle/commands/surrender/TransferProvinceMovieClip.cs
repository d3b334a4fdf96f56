using MapRoom.BattleView;
using MapRoom.Playback;

namespace MapRoom.Commands;

internal sealed class TransferProvinceMovieClip(
    IBattle battle,
    IBattleWorldView battleWorldView,
    IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements,
    int provinceId) : InstantMovieClip
{
    protected override void Show(bool withAnimations)
    {
        battleWorldView.UpdateTroopsInfoAt(provinceId, ProvinceTroopsInfo.emptyProvinceTroopsInfo, updateTroopsDataOnly: false);
        foreach (var elements in map2DProvinceElements)
            elements.SyncProvinceElementsWithBattle(provinceId, battle);
    }
}
