using MapRoom.BattleView;

namespace MapRoom.Playback;

internal sealed class RemoveWaterProvinceMovieClip(
    int provinceId,
    IBattle battle,
    IBattleWorldView battleWorldView,
    IReadOnlyList<IMapProvinceElementsRenderer> map2DProvinceElements)
    : BaseMovieClip(0, false, AsynchronousStatus.Never, false, false, null)
{
    public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
    {
        battleWorldView.UpdateTroopsInfoAt(provinceId, ProvinceTroopsInfo.emptyProvinceTroopsInfo, false);
        foreach (var element in map2DProvinceElements)
            element.SyncProvinceElementsWithBattle(provinceId, battle);
        finishedCallback?.Invoke();
    }
}
