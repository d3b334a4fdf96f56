using MapRoom.BattleView;

namespace MapRoom.Playback;

internal sealed class RemoveWaterProvinceMovieClip(
    int provinceId,
    IBattle battle,
    IBattleWorldView battleWorldView,
    IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements)
    : BaseMovieClip(delayBeforePlayInSeconds: 0, allowSkip: false, AsynchronousStatus.Never,
        requireUserInput: false, lockUserInput: false, eventProvinces: null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        battleWorldView.UpdateTroopsInfoAt(provinceId, ProvinceTroopsInfo.emptyProvinceTroopsInfo, updateTroopsDataOnly: false);
        foreach (var element in map2DProvinceElements)
            element.SyncProvinceElementsWithBattle(provinceId, battle);
        finishedCallback?.Invoke();
    }
}
