using MapRoom.BattleView;
using MapRoom.Playback;

namespace MapRoom.Commands;

internal sealed class TransferProvinceMovieClip(
    IBattle battle,
    IBattleWorldView battleWorldView,
    IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements,
    int provinceId) : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: false, AsynchronousStatus.Never, requireUserInput: false,
    lockUserInput: false, eventProvinces: null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        battleWorldView.UpdateTroopsInfoAt(provinceId, ProvinceTroopsInfo.emptyProvinceTroopsInfo, updateTroopsDataOnly: false);
        foreach (var elements in map2DProvinceElements)
            elements.SyncProvinceElementsWithBattle(provinceId, battle);
        finishedCallback?.Invoke();
    }
}
