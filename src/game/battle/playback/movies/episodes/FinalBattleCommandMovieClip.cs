using MapRoom.BattleView;

namespace MapRoom.Playback;

internal sealed class FinalBattleCommandMovieClip(OrderedDictionary<int, IProvinceTroopsInfo> provinces, IBattleWorldView worldView)
    : InstantMovieClip
{
    protected override void Show(bool withAnimations)
    {
        foreach (var (provinceId, troopsInfo) in provinces)
        {
            worldView.ResetProvinceTroopsRotation(provinceId);
            worldView.UpdateTroopsInfoAt(provinceId, troopsInfo, updateTroopsDataOnly: false);
        }
    }
}
